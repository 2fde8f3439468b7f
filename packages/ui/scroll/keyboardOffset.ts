import { NAVIGATION_HEADER_HEIGHT, safeAreaInsets } from '@mavlin/theme';

/**
 * The `keyboardVerticalOffset` of a view that begins directly below the header: its distance from
 * the top of the window.
 */
export const calculateKeyboardOffset = (extra = 0): number =>
  safeAreaInsets.top + NAVIGATION_HEADER_HEIGHT + extra;
