import { AccessibilityInfo } from 'react-native';

/** Has the phone read it aloud to who can't see it, after what it is just saying. */
export const announce = (text: string): void => {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
};
