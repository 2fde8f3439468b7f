import { platform } from '@mavlin/device';

export const isAndroid = platform === 'android';
export const isIos = platform === 'ios';
/**
 * Whether the app behaves as a page, without features that only phones have (`?platform=web`). By
 * default it behaves as a phone in a browser, too.
 */
export const isWeb = platform === 'web';
