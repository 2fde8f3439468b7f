import type { HookTime } from '@mavlin/core';
import type { Result } from './result';
import { pause } from './support/browser';
import { median } from './support/inTurn';

const LAPS = 7;
const LONGEST_START_MS = 20_000;

interface Start {
  hooks: readonly HookTime[];
  work: number;
  total: number;
}

/** Opens the app in a frame and waits for its first screen. It has the same host as this page. */
async function start(): Promise<Start> {
  const frame = document.createElement('iframe');
  Object.assign(frame, { width: 375, height: 812, src: '/' });
  document.body.append(frame);
  const page = () =>
    frame.contentWindow as (Window & { sample?: { hookTimes: readonly HookTime[] } }) | null;
  const firstScreen = () => page()?.performance.getEntriesByName('first screen')[0];
  for (const end = performance.now() + LONGEST_START_MS; !firstScreen(); await pause(10)) {
    if (performance.now() > end) throw new Error('The app did not start.');
  }

  const hooks = [...page()!.sample!.hookTimes];
  if (!hooks.some(({ hook }) => hook === 'appDidMount')) {
    throw new Error('The app has no configuration: what it shows is no first screen.');
  }

  const total = firstScreen()!.startTime;
  frame.remove();

  return { hooks, work: hooks.reduce((sum, { own }) => sum + own, 0), total };
}

/** The share of the extensions' start hooks in the time to the first screen. */
export default async function startHooks(): Promise<Result[]> {
  await start(); // fills the browser's caches
  const starts: Start[] = [];
  for (let lap = 0; lap < LAPS; lap++) starts.push(await start());
  const { id, hook, own } = starts
    .flatMap(({ hooks }) => hooks)
    .reduce((slowest, next) => (next.own > slowest.own ? next : slowest));

  return [
    {
      name: `start hooks, of the time to the first screen (slowest: ${id} ${hook}, ${own.toFixed(1)} ms)`,
      ours: median(starts.map(({ work }) => work)),
      rival: median(starts.map(({ total }) => total)),
      ratio: median(starts.map(({ work, total }) => work / total)),
      limit: 0.15,
      unit: 'ms',
    },
  ];
}
