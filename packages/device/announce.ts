import { AccessibilityInfo } from 'react-native';

/** Lets the phone's screen reader read a text aloud, after what it is reading now. */
export const announce = (text: string): void => {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
};
