import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
  () => import('./screens'),
  [
    'WebViewScreen',
    'WebViewWithShareScreen',
    'WebViewWithTransparentNavHeaderScreen',
    'WebViewWithShareAndTransparentNavHeaderScreen',
  ],
);
