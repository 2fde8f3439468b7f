import { platform, windowSize } from '@mavlin/device';

// Phones without a home button are the tall ones.
const isTallIphone = platform === 'ios' && windowSize.height / windowSize.width > 2;

/** The room that the system's own line takes at the bottom of the screen, and the camera's at the top. */
export const HOME_INDICATOR_PADDING = isTallIphone ? 34 : 0;
export const NOTCH_AREA_HEIGHT = isTallIphone ? 44 : 0;
