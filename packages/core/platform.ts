import { platform } from '@mavlin/device';

export const isAndroid = platform === 'android';
export const isIos = platform === 'ios';
/** The web preview: a browser that behaves as one, without what only a phone can do. */
export const isWeb = platform === 'web';
