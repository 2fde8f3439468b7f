import { NAVIGATION_HEADER_HEIGHT, safeAreaInsets } from '@mavlin/theme';

/**
 * How far below the window's top an area under the header begins; what moves above the keyboard has
 * to know it.
 */
export const calculateKeyboardOffset = (extra = 0): number =>
  safeAreaInsets.top + NAVIGATION_HEADER_HEIGHT + extra;
