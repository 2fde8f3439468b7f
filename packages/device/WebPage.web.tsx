import {
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentProps,
  type CSSProperties,
  type SyntheticEvent,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { loadPage, SANDBOX, type PageContent } from './pageContent.web';
import type { PageSource, WebPageProps } from './types';

/** What public/frame.html tells, or what a page makes up. */
interface FrameMessage {
  /** The address of a link that was pressed. */
  opens?: unknown;
  /** The visit on which the page has gone on by itself. Nobody is told where to. */
  left?: unknown;
}

interface WrittenPageProps extends ComponentProps<'iframe'> {
  html: string;
  visit: string;
}

/** A page from memory, in public/frame.html: there its scripts run, but in nobody's name. */
function WrittenPage({ html, visit, ...props }: WrittenPageProps) {
  const isWritten = useRef(false);

  const write = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    // Where the page leads by itself may not read it.
    if (isWritten.current) return;
    isWritten.current = true;
    const { colorScheme } = document.documentElement.style;
    currentTarget.contentWindow?.postMessage({ html, colorScheme, visit }, '*');
  };

  return <iframe {...props} src="/frame.html" sandbox={SANDBOX} onLoad={write} />;
}

/** The pages that were visited. A phone's web view keeps them by itself. */
function useHistory(firstPage: string) {
  const [{ pages, place, loads }, setHistory] = useState({
    pages: [firstPage],
    place: 0,
    loads: 0,
  });

  const go = useCallback((steps: number) => {
    setHistory((now) =>
      now.pages[now.place + steps] === undefined
        ? now
        : { ...now, place: now.place + steps, loads: now.loads + 1 },
    );
  }, []);

  const open = useCallback((address: string) => {
    setHistory((now) => ({
      pages: [...now.pages.slice(0, now.place + 1), address],
      place: now.place + 1,
      loads: now.loads,
    }));
  }, []);

  const url = pages[place]!;

  return {
    url,
    /** Another one for each time that a page is come to. */
    visit: `${loads} ${place} ${url}`,
    canGoBack: place > 0,
    canGoForward: place < pages.length - 1,
    go,
    open,
  };
}

/** What was last loaded, and for which visit; its content is null when there is none to be shown. */
function useContent(visit: string, { uri, headers, html }: PageSource) {
  const [shown, setShown] = useState<{ visit: string; content: PageContent | null }>();

  useEffect(() => {
    const leaving = new AbortController();
    const show = (content: PageContent | null) => {
      if (!leaving.signal.aborted) setShown({ visit, content });
    };

    loadPage({ uri, headers, html }, leaving.signal).then(show, () => {
      show(null);
    });

    return () => {
      leaving.abort();
    };
  }, [uri, headers, html, visit]);

  const file = shown?.content && 'src' in shown.content ? shown.content.src : undefined;

  useEffect(
    () => () => {
      if (file) URL.revokeObjectURL(file);
    },
    [file],
  );

  return shown;
}

function Frame({
  ref,
  source,
  onNavigationStateChange,
  onShouldStartLoadWithRequest,
  startInLoadingState,
  renderLoading,
  renderError,
  playsAtOnce,
  style,
  title,
}: WebPageProps) {
  const { url, visit, canGoBack, canGoForward, go, open } = useHistory(source.uri);
  // Only the first page was asked for with headers, or is here already.
  const shown = useContent(visit, canGoBack ? { uri: url } : source);
  const window = useRef<HTMLIFrameElement>(null);
  /** The visit on which the page has gone on by itself. */
  const [left, setLeft] = useState<string>();
  const content = shown?.visit === visit ? shown.content : null;
  const readFrom = content && 'html' in content ? content.url : undefined;
  const shownUrl = left === visit ? undefined : (readFrom ?? url);
  // A file that was read has no sandbox.
  const mayBeMissing = !!content && 'src' in content && !!content.sandbox;

  useImperativeHandle(
    ref,
    () => ({ goBack: () => go(-1), goForward: () => go(1), reload: () => go(0) }),
    [go],
  );

  useEffect(() => {
    onNavigationStateChange?.({ canGoBack, canGoForward, url: shownUrl, mayBeMissing });
  }, [canGoBack, canGoForward, shownUrl, mayBeMissing, onNavigationStateChange]);

  useEffect(() => {
    const listen = ({ data, source: from }: MessageEvent<FrameMessage | null>) => {
      // Its window is gone by now, and can't be compared.
      if (typeof data?.left === 'string') setLeft(data.left);

      const opens = from === window.current?.contentWindow ? data?.opens : undefined;
      if (typeof opens !== 'string') return;
      const mayOpen = onShouldStartLoadWithRequest?.({ url: opens }) ?? true;
      // A page that is written into its address stands under nobody's name.
      if (mayOpen && /^https?:/i.test(opens)) open(opens);
    };

    addEventListener('message', listen);

    return () => {
      removeEventListener('message', listen);
    };
  }, [onShouldStartLoadWithRequest, open]);

  const frame: ComponentProps<'iframe'> = {
    ref: window,
    title: title || url,
    allow: playsAtOnce ? 'autoplay' : undefined,
    style: FRAME,
  };

  return (
    <View style={[styles.whole, style]}>
      {/* Each visit has a frame of its own: another page in the same one would be a step in the browser's history, where the app's way back gets stuck. */}
      {shown?.content &&
        ('html' in shown.content ? (
          <WrittenPage key={shown.visit} visit={shown.visit} html={shown.content.html} {...frame} />
        ) : (
          <iframe key={shown.visit} {...shown.content} {...frame} />
        ))}
      {!shown?.content && startInLoadingState && renderLoading?.()}
      {shown?.visit === visit && !shown.content && renderError?.()}
    </View>
  );
}

/** A page of the web inside the app. Another address begins another history. */
export const WebPage = (props: WebPageProps) => <Frame key={props.source.uri} {...props} />;

// In a dark app the browser itself puts white behind a light page, and nothing before there is a
// page.
const FRAME: CSSProperties = {
  border: 0,
  width: '100%',
  height: '100%',
  backgroundColor: 'light-dark(#ffffff, transparent)',
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
