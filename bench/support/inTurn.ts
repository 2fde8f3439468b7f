import type { Result } from '../result';

export const median = (values: readonly number[]): number =>
  [...values].sort((a, b) => a - b)[values.length >> 1]!;

interface Options {
  laps: number;
  /** Laps that only let the engine compile the code. */
  warmUp?: number;
}

/**
 * Runs both by turns and compares each pair. The speed of the machine changes all the time, so that
 * running all laps of one before the other would compare that.
 */
export function inTurn(
  ours: () => number,
  rival: () => number,
  { laps, warmUp = 3 }: Options,
): Pick<Result, 'ours' | 'rival' | 'ratio'> {
  const pairs = Array.from({ length: warmUp + laps }, () => ({
    ours: ours(),
    rival: rival(),
  })).slice(warmUp);
  return {
    ours: median(pairs.map((pair) => pair.ours)),
    rival: median(pairs.map((pair) => pair.rival)),
    ratio: median(pairs.map((pair) => pair.ours / pair.rival)),
  };
}

/** The milliseconds that `work` takes, without collecting the garbage of earlier work. */
export function time(work: () => void): number {
  (globalThis as { gc?: () => void }).gc?.();
  const start = performance.now();
  work();
  return performance.now() - start;
}
