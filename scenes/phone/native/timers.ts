import { soon } from './host';

type Callback = (...given: unknown[]) => void;

const running = new Map<number, () => void>();
let last = 0;

function setTimeout(callback: Callback, milliseconds = 0, ...given: unknown[]): number {
  const id = (last += 1);
  const end = soon(
    () => {
      running.delete(id);
      callback(...given);
    },
    Math.max(0, milliseconds),
  );
  running.set(id, end);

  return id;
}

function setInterval(callback: Callback, milliseconds = 0, ...given: unknown[]): number {
  const id = (last += 1);
  const next = () => {
    running.set(
      id,
      soon(
        () => {
          next();
          callback(...given);
        },
        Math.max(1, milliseconds),
      ),
    );
  };
  next();

  return id;
}

function clear(id: number): void {
  running.get(id)?.();
  running.delete(id);
}

const start = Date.now();
export const now = (): number => Date.now() - start + 1000;

const FRAME_MS = 16;

export const timers = {
  setTimeout,
  setInterval,
  clearTimeout: clear,
  clearInterval: clear,
  requestAnimationFrame: (callback: Callback) =>
    setTimeout(() => {
      callback(now());
    }, FRAME_MS),
  cancelAnimationFrame: clear,
  nativePerformanceNow: now,
  performance: { now },
};

interface Task {
  work: ((isLate: boolean) => unknown) | null;
}

function run(task: Task): void {
  const work = task.work;
  task.work = null;
  const more = work?.(false);
  if (typeof more !== 'function') return;
  task.work = more as Task['work'];

  soon(() => {
    run(task);
  });
}

/** The scheduler that React gives its work to. */
export const nativeRuntimeScheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_now: now,
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_scheduleCallback(_priority: number, work: Task['work']) {
    const task: Task = { work };
    soon(() => {
      run(task);
    });

    return task;
  },
  unstable_cancelCallback(task: Task) {
    task.work = null;
  },
};
