import { AccessibilityInfo } from 'react-native';

let isOn = false;

const set = (on: boolean) => {
  isOn = on;
};

AccessibilityInfo.isScreenReaderEnabled().then(set, () => {
  /* Unknown: assume that there is none. */
});

AccessibilityInfo.addEventListener('screenReaderChanged', set);

/** Whether the phone's screen reader is on. */
export const isScreenReaderOn = (): boolean => isOn;
