import {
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

/** A page from memory, in public/frame.html: there its scripts run, but in nobody's name. */
function WrittenPage({ html, ...props }: { html: string } & ComponentProps<'iframe'>) {
  const isWritten = useRef(false);

  const write = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    // Where the page leads by itself is loaded here, too, and may not read it.
    if (isWritten.current) return;
    isWritten.current = true;
    const { colorScheme } = document.documentElement.style;
    currentTarget.contentWindow?.postMessage({ html, colorScheme }, '*');
  };

  return <iframe {...props} src="/frame.html" sandbox={SANDBOX} onLoad={write} />;
}

/** Keeps the history that a phone's web view keeps by itself. */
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
  const [{ pages, place, loads }, setHistory] = useState({
    pages: [source.uri],
    place: 0,
    loads: 0,
  });
  const [shown, setShown] = useState<{ visit: string; content: PageContent | null }>();
  const window = useRef<HTMLIFrameElement>(null);
  const url = pages[place]!;
  const visit = `${loads} ${place} ${url}`;
  // Only the first page was asked for with them, or is here already.
  const { headers, html } = place === 0 ? source : ({} as Partial<PageSource>);

  useImperativeHandle(ref, () => {
    const go = (steps: number) => () => {
      setHistory((now) =>
        now.pages[now.place + steps] === undefined
          ? now
          : { ...now, place: now.place + steps, loads: now.loads + 1 },
      );
    };

    return { goBack: go(-1), goForward: go(1), reload: go(0) };
  }, []);

  useEffect(() => {
    const leaving = new AbortController();
    const show = (content: PageContent | null) => {
      if (!leaving.signal.aborted) setShown({ visit, content });
    };

    loadPage({ uri: url, headers, html }, leaving.signal).then(show, () => {
      show(null);
    });

    return () => {
      leaving.abort();
    };
  }, [url, headers, html, visit]);

  const file = shown?.content && 'src' in shown.content ? shown.content.src : undefined;

  useEffect(
    () => () => {
      if (file) URL.revokeObjectURL(file);
    },
    [file],
  );

  useEffect(() => {
    onNavigationStateChange?.({
      canGoBack: place > 0,
      canGoForward: place < pages.length - 1,
      url,
    });
  }, [place, pages.length, url, onNavigationStateChange]);

  useEffect(() => {
    const listen = ({ data, source: from }: MessageEvent<{ opens?: unknown } | null>) => {
      const opens = from === window.current?.contentWindow ? data?.opens : undefined;
      if (typeof opens !== 'string' || !(onShouldStartLoadWithRequest?.({ url: opens }) ?? true)) {
        return;
      }

      setHistory((now) => ({
        pages: [...now.pages.slice(0, now.place + 1), opens],
        place: now.place + 1,
        loads: now.loads,
      }));
    };

    addEventListener('message', listen);

    return () => {
      removeEventListener('message', listen);
    };
  }, [onShouldStartLoadWithRequest]);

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
          <WrittenPage key={shown.visit} {...shown.content} {...frame} />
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
