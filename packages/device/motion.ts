import { AccessibilityInfo } from 'react-native';

let isReduced = false;

const set = (reduced: boolean) => {
  isReduced = reduced;
};

AccessibilityInfo.isReduceMotionEnabled().then(set, () => {
  /* then things move as usual */
});

AccessibilityInfo.addEventListener('reduceMotionChanged', set);

/**
 * How long a movement of so many milliseconds may take: no time for those who have asked their
 * device for less motion.
 */
export const motionTime = (milliseconds: number): number => (isReduced ? 0 : milliseconds);
