import { act } from '@testing-library/react-native';

/** Lets that much time pass, and the app render what it brings. */
export const wait = (ms: number) =>
  act(
    () =>
      new Promise<void>((done) => {
        setTimeout(done, ms);
      }),
  );

/** Two taps on the same thing count as one for 400 ms. What is pressed after this is a new one. */
export const waitForNextTap = () => wait(410);
