import {
  createWorkletRuntime,
  scheduleOnRN,
  scheduleOnRuntime,
  type WorkletRuntime,
} from 'react-native-worklets';

// Android stops the app's own timers in the background. Those of a second JavaScript runtime go on.
let timerRuntime: WorkletRuntime | undefined;

function wait(milliseconds: number, done: () => void): void {
  'worklet';
  setTimeout(() => scheduleOnRN(done), milliseconds);
}

/** Like `setInterval`, but also in the background. Returns a function that stops it. */
export function startBackgroundInterval(tick: () => void, milliseconds: number): () => void {
  let running = true;
  const runtime = (timerRuntime ??= createWorkletRuntime({ name: 'backgroundTimer' }));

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
