import { useCallback, useEffect, useImperativeHandle, useRef, useState, type CSSProperties } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PageSource, WebPageProps } from './types';

// The page can't tell the app where it goes, but a script in it can ask.
const ASK = `<script>addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  if (!link || link.getAttribute('href').startsWith('#')) return;
  event.preventDefault();
  parent.postMessage({ opens: link.href }, '*');
}, true)</script>`;

/** The page's own text, shown from memory: a browser sends no headers with a frame, and tells nothing of its links. */
async function load({ uri, headers }: PageSource): Promise<string> {
  const response = await fetch(uri, { headers });
  if (!response.ok) throw new Error(`${response.status}`);
  const base = `<base href="${encodeURI(uri).replace(/"/g, '%22')}">`;
  return `${base}${ASK}${await response.text()}`;
}

const frame: CSSProperties = { border: 0, width: '100%', height: '100%', backgroundColor: '#ffffff' };

/** Keeps the history that a phone's web view keeps by itself. */
export function WebPage({ ref, source, onNavigationStateChange, onShouldStartLoadWithRequest, startInLoadingState, style, title }: WebPageProps) {
  const [history, setHistory] = useState({ pages: [source.uri], place: 0, loads: 0 });
  const [page, setPage] = useState<string | null>(null);
  const window = useRef<HTMLIFrameElement>(null);
  const url = history.pages[history.place] ?? source.uri;
  const { headers } = source;

  const go = useCallback((steps: number) => {
    setHistory((now) => {
      const place = now.place + steps;
      return place < 0 || place >= now.pages.length ? now : { ...now, place, loads: now.loads + 1 };
    });
  }, []);
  useImperativeHandle(ref, () => ({ goBack: () => { go(-1); }, goForward: () => { go(1); }, reload: () => { go(0); } }), [go]);

  useEffect(() => {
    let isLeft = false;
    // Only the first page was asked for with these headers.
    load({ uri: url, headers: url === source.uri ? headers : undefined })
      .then((text) => { if (!isLeft) setPage(text); }, () => { if (!isLeft) setPage(''); });
    return () => { isLeft = true; };
  }, [url, history.loads, headers, source.uri]);

  const { place, pages } = history;
  useEffect(() => { onNavigationStateChange?.({ canGoBack: place > 0, canGoForward: place < pages.length - 1, url }); }, [place, pages.length, url, onNavigationStateChange]);

  useEffect(() => {
    const listen = ({ data, source: from }: MessageEvent<{ opens?: unknown }>) => {
      const opens = from === window.current?.contentWindow ? data.opens : undefined;
      if (typeof opens !== 'string' || !(onShouldStartLoadWithRequest?.({ url: opens }) ?? true)) return;
      setHistory((now) => ({ pages: [...now.pages.slice(0, now.place + 1), opens], place: now.place + 1, loads: now.loads }));
    };
    addEventListener('message', listen);
    return () => { removeEventListener('message', listen); };
  }, [onShouldStartLoadWithRequest]);

  return (
    <View style={[styles.whole, style]}>
      {page === null
        ? startInLoadingState && <ActivityIndicator style={styles.whole} />
        : <iframe ref={window} title={title ?? url} sandbox="allow-scripts allow-forms allow-popups" srcDoc={page} style={frame} />}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
