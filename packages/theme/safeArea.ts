import { initialWindowMetrics } from 'react-native-safe-area-context';

// The app draws below the phone's own bars. A browser has none.
const covered = initialWindowMetrics?.insets;

/**
 * The room that the phone's own line or buttons take at the bottom of the screen, and its clock and
 * camera at the top.
 */
export const HOME_INDICATOR_PADDING = covered?.bottom ?? 0;
export const NOTCH_AREA_HEIGHT = covered?.top ?? 0;
