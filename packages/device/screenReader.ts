import { AccessibilityInfo } from 'react-native';

let isOn = false;

const set = (on: boolean) => {
  isOn = on;
};

AccessibilityInfo.isScreenReaderEnabled().then(set, () => {
  /* then she reads herself */
});

AccessibilityInfo.addEventListener('screenReaderChanged', set);

/** Whether the phone reads to her what is on the screen. */
export const isScreenReaderOn = (): boolean => isOn;
