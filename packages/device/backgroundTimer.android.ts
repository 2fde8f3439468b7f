import {
  createWorkletRuntime,
  scheduleOnRN,
  scheduleOnRuntime,
  type WorkletRuntime,
} from 'react-native-worklets';

// Android stops the app's own timers as soon as the app leaves the screen. A second runtime has a
// clock that goes on.
let clock: WorkletRuntime | undefined;

function wait(milliseconds: number, done: () => void): void {
  'worklet';
  setTimeout(() => scheduleOnRN(done), milliseconds);
}

/**
 * Calls `tick` again and again, also while the app is in the background. Returns how to stop that.
 */
export function startBackgroundInterval(tick: () => void, milliseconds: number): () => void {
  let running = true;
  const runtime = (clock ??= createWorkletRuntime({ name: 'backgroundTimer' }));

  const waitForNext = () => {
    scheduleOnRuntime(runtime, wait, milliseconds, next);
  };

  function next(): void {
    if (!running) return;
    waitForNext();
    tick();
  }

  waitForNext();

  return () => {
    running = false;
  };
}
