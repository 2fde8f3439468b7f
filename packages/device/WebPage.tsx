import type { Ref } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';
import { platform } from './platform';
import type { WebPageProps } from './types';

/** A page of the web inside the app. */
export const WebPage = ({ ref, source, ...props }: WebPageProps) => (
  <WebView
    ref={ref as Ref<WebView<object>>}
    scalesPageToFit
    allowsInlineMediaPlayback
    showsVerticalScrollIndicator={false}
    javaScriptCanOpenWindowsAutomatically
    originWhitelist={['*']}
    mixedContentMode={platform === 'android' ? 'compatibility' : 'never'}
    {...(props as WebViewProps)}
    source={source.html === undefined ? source : { html: source.html }}
  />
);
