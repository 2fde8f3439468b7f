import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type CSSProperties,
  type IframeHTMLAttributes,
} from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageSource, WebPageProps } from './types';

type Content = Pick<IframeHTMLAttributes<HTMLIFrameElement>, 'src' | 'srcDoc' | 'sandbox'>;

// A frame tells nothing of its links, but a script in it can ask. Links within the page only scroll
// it.
const FOLLOW_LINKS = `<script>
  const show = (address) => document.getElementById(decodeURIComponent(address.split('#')[1] ?? ''))?.scrollIntoView();
  addEventListener('load', () => show(document.baseURI));
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (!link) return;
    event.preventDefault();
    if (link.href.includes('#') && link.href.split('#')[0] === document.baseURI.split('#')[0]) show(link.href);
    else parent.postMessage({ opens: link.href }, '*');
  }, true);
</script>`;

// Pages that can be light or dark would be as the phone is. In the app they are as the app is: a
// light one glares at night. So is every page until it has been read: it would begin with a flash
// of white.
const followColors =
  (): string => `<style>:root { color-scheme: ${document.documentElement.style.colorScheme || 'normal'} !important; }</style><script>{
  const colors = document.currentScript.previousElementSibling;
  addEventListener('DOMContentLoaded', () => {
    colors.disabled = true;
    colors.disabled = !/light dark|dark light/.test(getComputedStyle(document.documentElement).colorScheme);
  });
}</script>`;

const SANDBOX = 'allow-scripts allow-forms allow-popups';
// On a bad network a page may never answer. One that does may still take its time.
const LONGEST_WAIT_MS = 30_000;

const withScripts = (html: string, base = ''): string =>
  html.replace(
    /^(\s*<!doctype[^>]*>)?/i,
    (doctype) => doctype + base + FOLLOW_LINKS + followColors(),
  );

/**
 * Reads what the address holds and shows it from memory: a browser sends no headers with a frame.
 */
async function load({ uri, headers, html }: PageSource, signal: AbortSignal): Promise<Content> {
  if (html !== undefined) return { srcDoc: withScripts(html), sandbox: SANDBOX };
  const request = new AbortController();

  const stop = () => {
    request.abort();
  };

  const timer = setTimeout(stop, LONGEST_WAIT_MS);
  signal.addEventListener('abort', stop);

  const response = await fetch(uri, { headers, signal: request.signal })
    .catch(async () => {
      // Most sites let no other read them. If this one answers at all, the browser can show it by
      // itself.
      await fetch(uri, { mode: 'no-cors', signal: request.signal });
      return null;
    })
    .finally(() => {
      clearTimeout(timer);
    });

  if (!response) return { src: uri, sandbox: `${SANDBOX} allow-same-origin` };
  const type = response.headers.get('content-type') ?? '';
  // A site's own page about an error is worth reading; what a machine says to another is not.
  if (!response.ok && !type.includes('html')) throw new Error(`${uri} answers ${response.status}.`);
  // The browser's own viewer refuses to work in a sandbox.
  if (type.includes('pdf')) return { src: URL.createObjectURL(await response.blob()) };
  const base = `<base href="${uri.replace(/&/g, '&amp;').replace(/"/g, '&quot;')}">`;
  const text = await response.text();

  return { srcDoc: withScripts(text, base), sandbox: SANDBOX };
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
  const [shown, setShown] = useState<{ visit: string; content: Content | null }>();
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
    const show = (content: Content | null) => {
      if (!leaving.signal.aborted) setShown({ visit, content });
    };

    load({ uri: url, headers, html }, leaving.signal).then(show, () => {
      show(null);
    });

    return () => {
      leaving.abort();
    };
  }, [url, headers, html, visit]);

  const file = shown?.content?.src;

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
    const listen = ({ data, source: from }: MessageEvent<{ opens?: unknown }>) => {
      const opens = from === window.current?.contentWindow ? data.opens : undefined;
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

  return (
    <View style={[styles.whole, style]}>
      {/* Each visit has a frame of its own: another page in the same one would be a step in the browser's history, where the app's way back gets stuck. */}
      {shown?.content && (
        <iframe
          key={shown.visit}
          ref={window}
          title={title || url}
          allow={playsAtOnce ? 'autoplay' : undefined}
          {...shown.content}
          style={FRAME}
        />
      )}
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
