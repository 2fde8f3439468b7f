import type { PlatformName } from './types';

const isSample = process.env.EXPO_PUBLIC_RELEASE !== 'true';
const requested = isSample && new URLSearchParams(globalThis.location?.search).get('platform');

/**
 * In the browser the app behaves as on an Android phone. In the sample the URL can choose another
 * platform, with `?platform=ios` or `?platform=web`.
 */
export const platform: PlatformName =
  requested === 'ios' || requested === 'web' ? requested : 'android';
