import { NAVIGATION_HEADER_HEIGHT, NOTCH_AREA_HEIGHT } from '@mavlin/theme';

/**
 * How far below the window's top an area under the header begins; what moves above the keyboard has
 * to know it.
 */
export const calculateKeyboardOffset = (extra = 0): number =>
  NOTCH_AREA_HEIGHT + NAVIGATION_HEADER_HEIGHT + extra;
