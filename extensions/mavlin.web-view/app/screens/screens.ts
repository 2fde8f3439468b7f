import { WebViewScreen } from './WebViewScreen';

/** One component under several names: the configuration has different settings for each. */
export const screens = {
  WebViewScreen,
  WebViewWithShareScreen: WebViewScreen,
  WebViewWithTransparentNavHeaderScreen: WebViewScreen,
  WebViewWithShareAndTransparentNavHeaderScreen: WebViewScreen,
};
