import { WebViewScreen } from './WebViewScreen';

/** The names are layout variants: the configuration gives each its settings. */
export const screens = {
  WebViewScreen,
  WebViewWithShareScreen: WebViewScreen,
  WebViewWithTransparentNavHeaderScreen: WebViewScreen,
  WebViewWithShareAndTransparentNavHeaderScreen: WebViewScreen,
};
