import type { PlatformName } from './types';

const isSample = process.env.EXPO_PUBLIC_RELEASE !== 'true';
const asked = isSample && new URLSearchParams(globalThis.location?.search).get('platform');

/**
 * In the browser the app behaves as an Android phone, unless the address of the sample asks for
 * another: `?platform=ios`, `?platform=web`.
 */
export const platform: PlatformName = asked === 'ios' || asked === 'web' ? asked : 'android';
