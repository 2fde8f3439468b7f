import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { platform } from './platform';

export interface PageSource { uri: string; headers?: Readonly<Record<string, string>> }
export interface PageState { canGoBack: boolean; canGoForward: boolean; url?: string }
export interface PageHandle { goBack(): void; goForward(): void; reload(): void }

export interface WebPageProps {
  source: PageSource;
  ref?: Ref<PageHandle>;
  onNavigationStateChange?: (state: PageState) => void;
  /** Whether the page may go to that address. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  startInLoadingState?: boolean;
  sharedCookiesEnabled?: boolean;
  geolocationEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  title?: string;
}

/** A page of the web inside the app. */
export const WebPage = ({ ref, ...props }: WebPageProps) => (
  <WebView
    ref={ref as Ref<WebView<object>>}
    scalesPageToFit
    allowsInlineMediaPlayback
    showsVerticalScrollIndicator={false}
    javaScriptCanOpenWindowsAutomatically
    originWhitelist={['*']}
    mixedContentMode={platform === 'android' ? 'compatibility' : 'never'}
    {...(props as WebViewProps)}
  />
);
