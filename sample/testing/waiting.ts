import { act } from '@testing-library/react-native';

/** Waits so long, with the rendering that happens meanwhile. */
export const wait = (ms: number) =>
  act(
    () =>
      new Promise<void>((done) => {
        setTimeout(done, ms);
      }),
  );

/** A promise that the test resolves itself, such as for a response that comes late. */
export function createDeferred() {
  let resolve = () => {};
  const promise = new Promise<void>((done) => {
    resolve = done;
  });
  return { promise, resolve };
}

/** The app takes two taps within 400 ms for one. After this, a tap counts again. */
export const waitForNextTap = () => wait(410);
