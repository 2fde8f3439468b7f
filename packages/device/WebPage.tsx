import { useState, type Ref } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';
import { platform } from './platform';
import type { WebPageProps } from './types';

/** A page of the web inside the app. */
export function WebPage({ ref, source, playsAtOnce = false, ...props }: WebPageProps) {
  // A phone short of memory ends a page that nobody looks at, and would leave an empty field in its
  // place.
  const [ends, setEnds] = useState(0);
  const renew = () => {
    setEnds((times) => times + 1);
  };

  return (
    <WebView
      key={ends}
      ref={ref as Ref<WebView<object>>}
      scalesPageToFit
      allowsInlineMediaPlayback
      showsVerticalScrollIndicator={false}
      javaScriptCanOpenWindowsAutomatically
      originWhitelist={['*']}
      mixedContentMode={platform === 'android' ? 'compatibility' : 'never'}
      // One that comes back does so unasked.
      mediaPlaybackRequiresUserAction={!playsAtOnce || ends > 0}
      onContentProcessDidTerminate={renew}
      onRenderProcessGone={renew}
      {...(props as WebViewProps)}
      source={source.html === undefined ? source : { html: source.html }}
    />
  );
}
