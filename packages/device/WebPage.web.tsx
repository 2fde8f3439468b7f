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

/** A message of public/frame.html. A page could send anything else, so no field is trusted. */
interface FrameMessage {
  /** The URL of a link that was pressed. */
  opens?: unknown;
  /** The visit during which the page has led elsewhere by itself. The browser doesn't say where. */
  left?: unknown;
}

/** A page's script could open links by the thousand, which would freeze the app. */
const MIN_INTERVAL_MS = 500;

interface WrittenPageProps extends ComponentProps<'iframe'> {
  html: string;
  visit: string;
}

/**
 * Shows HTML from memory in the sandbox of public/frame.html. Its scripts run there, but without an
 * origin, and so without access to the app's data.
 */
function WrittenPage({ html, visit, ...props }: WrittenPageProps) {
  const isWritten = useRef(false);

  const write = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    // A second load means that the page has led elsewhere. The other site must not get the content.
    if (isWritten.current) return;
    isWritten.current = true;
    const { colorScheme } = document.documentElement.style;
    currentTarget.contentWindow?.postMessage({ html, colorScheme, visit }, '*');
  };

  return <iframe {...props} src="/frame.html" sandbox={SANDBOX} onLoad={write} />;
}

interface ContentFrameProps extends ComponentProps<'iframe'> {
  page: PageContent;
  visit: string;
}

function ContentFrame({ page, visit, ...props }: ContentFrameProps) {
  if ('html' in page) return <WrittenPage html={page.html} visit={visit} {...props} />;
  return <iframe {...page} {...props} />;
}

/** The history of the visited pages. On a phone the web view has its own. */
function useHistory(firstPage: string) {
  const [{ pages, index, loads }, setHistory] = useState({
    pages: [firstPage],
    index: 0,
    loads: 0,
  });

  const go = useCallback((steps: number) => {
    setHistory((now) =>
      now.pages[now.index + steps] === undefined
        ? now
        : { ...now, index: now.index + steps, loads: now.loads + 1 },
    );
  }, []);

  const open = useCallback((newUrl: string) => {
    setHistory((now) => ({
      pages: [...now.pages.slice(0, now.index + 1), newUrl],
      index: now.index + 1,
      loads: now.loads,
    }));
  }, []);

  const url = pages[index]!;

  return {
    url,
    /** A key that is different each time a page is opened, also the same one again. */
    visit: `${loads} ${index} ${url}`,
    canGoBack: index > 0,
    canGoForward: index < pages.length - 1,
    go,
    open,
  };
}

/** Loads the page of a visit. Returns the last one that was loaded, with null if that failed. */
function useContent(visit: string, { uri, headers, html }: PageSource) {
  const [shown, setShown] = useState<{ visit: string; content: PageContent | null }>();

  useEffect(() => {
    const controller = new AbortController();
    const show = (content: PageContent | null) => {
      if (!controller.signal.aborted) setShown({ visit, content });
    };

    loadPage({ uri, headers, html }, controller.signal).then(show, () => {
      show(null);
    });

    return () => {
      controller.abort();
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
  autoplays,
  style,
  title,
}: WebPageProps) {
  const { url, visit, canGoBack, canGoForward, go, open } = useHistory(source.uri);
  // The headers and the HTML of the source belong to the first page only.
  const shown = useContent(visit, canGoBack ? { uri: url } : source);
  const window = useRef<HTMLIFrameElement>(null);
  /** The visit during which the page has led elsewhere by itself. */
  const [leftVisit, setLeftVisit] = useState<string>();
  const content = shown?.visit === visit ? shown.content : null;
  const loadedUrl = content && 'html' in content ? content.url : undefined;
  const shownUrl = leftVisit === visit ? undefined : (loadedUrl ?? url);
  // Only a page that the frame loads by itself has a sandbox; whether that works is unknown.
  const mayBeBlank = !!content && 'src' in content && !!content.sandbox;

  useImperativeHandle(
    ref,
    () => ({ goBack: () => go(-1), goForward: () => go(1), reload: () => go(0) }),
    [go],
  );

  useEffect(() => {
    onNavigationStateChange?.({ canGoBack, canGoForward, url: shownUrl, mayBeBlank });
  }, [canGoBack, canGoForward, shownUrl, mayBeBlank, onNavigationStateChange]);

  useEffect(() => {
    let lastOpenedAt = -Infinity;

    const listen = ({ data, source: from, timeStamp }: MessageEvent<FrameMessage | null>) => {
      // The sender can't be checked here: its window is gone by now.
      if (typeof data?.left === 'string') setLeftVisit(data.left);

      const linkUrl = from === window.current?.contentWindow ? data?.opens : undefined;
      if (typeof linkUrl !== 'string' || timeStamp - lastOpenedAt < MIN_INTERVAL_MS) return;
      lastOpenedAt = timeStamp;

      const mayOpen = onShouldStartLoadWithRequest?.({ url: linkUrl }) ?? true;
      // Other schemes, such as data:, could show anything as if it were a page of some site.
      if (mayOpen && /^https?:/i.test(linkUrl)) open(linkUrl);
    };

    addEventListener('message', listen);

    return () => {
      removeEventListener('message', listen);
    };
  }, [onShouldStartLoadWithRequest, open]);

  const frame: ComponentProps<'iframe'> = {
    ref: window,
    title: title || url,
    allow: autoplays ? 'autoplay' : undefined,
    allowFullScreen: autoplays,
    style: FRAME,
  };

  return (
    <View style={[styles.whole, style]}>
      {/* The key gives each visit a new frame. Another page in the same frame would add an entry to
          the browser's history, where the app's back button would get stuck. */}
      {shown?.content && (
        <ContentFrame key={shown.visit} visit={shown.visit} page={shown.content} {...frame} />
      )}
      {!shown?.content && startInLoadingState && renderLoading?.()}
      {shown?.visit === visit && !shown.content && renderError?.()}
    </View>
  );
}

/** Shows a web page inside the app. Another `source.uri` starts a new history. */
export const WebPage = (props: WebPageProps) => <Frame key={props.source.uri} {...props} />;

// In dark mode the browser itself puts white behind a light page. The frame stays transparent, so
// that nothing flashes before the page is there.
const FRAME: CSSProperties = {
  border: 0,
  width: '100%',
  height: '100%',
  backgroundColor: 'light-dark(#ffffff, transparent)',
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
