import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession } from '@playwright/test';
import { OFFLINE, PHONE } from '../tools/support/browser.mjs';
import { buildForBrowser } from '../tools/support/buildForBrowser.mjs';
import { run } from '../tools/support/run.mjs';
import { serve } from '../tools/support/serve.mjs';
import { withBrowser, withFolder } from '../tools/support/withApp.mjs';
import type { Result } from './result';
import { median } from './support/inTurn';
import { emulateSlowPhone } from './support/slowPhone';

/** The ratio hardly changes between the laps in one browser, but does between browsers. */
const BROWSERS = 6;

interface Conditions {
  laps: number;
  /**
   * How long the page is left alone at first. Playwright adds a script of its own to a page that it
   * queries, which would slow down the start.
   */
  undisturbedMs: number;
  slowDown?: (session: CDPSession) => Promise<void>;
}

const ON_THIS_MACHINE: Conditions = { laps: 8, undisturbedMs: 1000 };

/**
 * Shows the cost of requests that wait for each other, which a fast machine beside its own server
 * hides. Most of the time is spent waiting, so that a few laps are enough.
 */
const ON_A_PHONE: Conditions = {
  laps: 7,
  undisturbedMs: 2500,
  slowDown: emulateSlowPhone,
};

interface Load {
  time: number;
  size: number;
}

interface Lap {
  ours: Load;
  rival: Load;
}

/** Runs in the page: the time of the first screen, and the scripts fetched before it. */
function readStart() {
  const time = performance.getEntriesByName('first screen')[0]!.startTime;
  const resources = performance
    .getEntriesByType('resource')
    .filter(({ name, startTime }) => name.endsWith('.js') && startTime < time);
  return { time, scripts: resources.map(({ name }) => name) };
}

async function gzippedSize(url: string): Promise<number> {
  const script = await fetch(url);
  return gzipSync(await script.arrayBuffer()).length;
}

/**
 * Measures a page with an empty cache until its first screen: the time, and the size of its
 * scripts.
 */
async function open(
  browser: Browser,
  url: string,
  { undisturbedMs, slowDown }: Conditions,
): Promise<Load> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await slowDown?.(await context.newCDPSession(page));
  await page.goto(url);
  await page.waitForTimeout(undisturbedMs);
  await page.waitForFunction(() => performance.getEntriesByName('first screen').length);
  const { time, scripts } = await page.evaluate(readStart);
  await context.close();
  const sizes = await Promise.all(scripts.map(gzippedSize));

  return { time, size: sizes.reduce((sum, size) => sum + size, 0) / 1000 };
}

async function openInTurn(
  browser: Browser,
  ours: string,
  rival: string,
  conditions: Conditions,
): Promise<Lap[]> {
  const lap = async () => ({
    ours: await open(browser, ours, conditions),
    rival: await open(browser, rival, conditions),
  });

  await lap();
  const laps = [await lap()];
  while (laps.length < conditions.laps) laps.push(await lap());
  return laps;
}

const compare = (laps: readonly Lap[], what: keyof Load) => ({
  ours: median(laps.map((lap) => lap.ours[what])),
  rival: median(laps.map((lap) => lap.rival[what])),
  ratio: median(laps.map((lap) => lap.ours[what] / lap.rival[what])),
});

/**
 * Between the last script and the first screen the app waits for nothing: it only computes, which
 * takes up to twice as long while the machine is busy with something else. So the fastest laps are
 * the closest to what the pages take by themselves.
 */
function compareFastest(laps: readonly Lap[]) {
  const ours = Math.min(...laps.map((lap) => lap.ours.time));
  const rival = Math.min(...laps.map((lap) => lap.rival.time));
  return { ours, rival, ratio: ours / rival };
}

/** A release of the app beside a minimal app with screens. */
const firstLoad = () =>
  withFolder(async (folder): Promise<Result[]> => {
    const own = join(folder, 'own');
    const plain = join(folder, 'plain');
    await buildForBrowser({ release: true, folder: own });
    await run('expo', ['export', '--platform', 'web', '--output-dir', plain, 'bench/plainPage']);

    const rival = await serve(plain);
    const openInOneBrowser = (conditions: Conditions): Promise<Lap[]> =>
      withBrowser(own, ({ url, browser }) => openInTurn(browser, url, rival.url, conditions), {
        args: [OFFLINE],
      });

    const laps: Lap[] = [];
    for (let count = 0; count < BROWSERS; count++) {
      laps.push(...(await openInOneBrowser(ON_THIS_MACHINE)));
    }

    const phoneLaps = await openInOneBrowser(ON_A_PHONE);
    rival.close();

    return [
      {
        name: 'scripts fetched until the first screen, gzip',
        ...compare(laps, 'size'),
        // 345 kB against 225. If it grows, the start most likely loads a new screen: an index
        // exports it for other extensions, and app/extensionTable.ts uses that whole index.
        limit: 1.6,
        unit: 'kB',
      },
      {
        name: 'time to the first screen',
        ...compare(laps, 'time'),
        // The same build has given 1.78 and 1.87 within an hour. The next result is closer to what
        // users notice.
        limit: 2,
        unit: 'ms',
      },
      {
        name: 'time to the first screen on a slow phone over a mobile network',
        ...compareFastest(phoneLaps),
        limit: 1.45,
        unit: 'ms',
      },
    ];
  });

export default firstLoad;
