import { AccessibilityInfo } from 'react-native';

let isReduced = false;

const set = (reduced: boolean) => {
  isReduced = reduced;
};

AccessibilityInfo.isReduceMotionEnabled().then(set, () => {
  /* Unknown: animations run as usual. */
});

AccessibilityInfo.addEventListener('reduceMotionChanged', set);

/** The duration for an animation: 0 if the user has set the device to reduced motion. */
export const animationTime = (milliseconds: number): number => (isReduced ? 0 : milliseconds);
