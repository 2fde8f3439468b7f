import type { PlatformName } from './types';

const asked = new URLSearchParams(globalThis.location?.search).get('platform');

/**
 * In the browser the app behaves as an Android phone, unless its address asks for another:
 * `?platform=ios`, `?platform=web`.
 */
export const platform: PlatformName = asked === 'ios' || asked === 'web' ? asked : 'android';
