import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'WebViewScreen',
    'WebViewWithShareScreen',
    'WebViewWithTransparentNavHeaderScreen',
    'WebViewWithShareAndTransparentNavHeaderScreen',
  ],
);
