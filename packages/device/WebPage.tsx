import { useState, type Ref } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';
import { platform } from './platform';
import type { WebPageProps } from './types';

/** Shows a web page inside the app. */
export function WebPage({ ref, source, autoplays = false, ...props }: WebPageProps) {
  // When memory is short, the phone ends the process of a page in the background, which stays blank
  // then. Another key renders the page anew.
  const [restarts, setRestarts] = useState(0);
  const restart = () => {
    setRestarts((count) => count + 1);
  };

  return (
    <WebView
      key={restarts}
      ref={ref as Ref<WebView<object>>}
      scalesPageToFit
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      showsVerticalScrollIndicator={false}
      javaScriptCanOpenWindowsAutomatically
      originWhitelist={['*']}
      mixedContentMode={platform === 'android' ? 'compatibility' : 'never'}
      // A page that was restarted must not begin to play: the user hasn't asked for it again.
      mediaPlaybackRequiresUserAction={!autoplays || restarts > 0}
      onContentProcessDidTerminate={restart}
      onRenderProcessGone={restart}
      {...(props as WebViewProps)}
      source={source.html === undefined ? source : { html: source.html }}
    />
  );
}
