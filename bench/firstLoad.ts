import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession } from '@playwright/test';
import { ALONE, PHONE } from '../tools/support/browser.mjs';
import { buildForBrowser } from '../tools/support/buildForBrowser.mjs';
import { run } from '../tools/support/run.mjs';
import { serve } from '../tools/support/serve.mjs';
import { withBrowser, withFolder } from '../tools/support/withApp.mjs';
import type { Result } from './result';
import { median } from './support/inTurn';
import { likeASlowPhone } from './support/slowPhone';

/** One and the same browser gives much the same ratio at each lap; the next one gives another. */
const BROWSERS = 6;

interface Conditions {
  laps: number;
  /**
   * From when all is fetched. Asked earlier, a page would have to take in the browser driver's own
   * script while it starts.
   */
  undisturbedMs: number;
  slowDown?: (session: CDPSession) => Promise<void>;
}

const ON_THIS_MACHINE: Conditions = { laps: 8, undisturbedMs: 1000 };

/**
 * What the start waits for one after the other is felt here; a quick machine beside its own server
 * hides it. Most of the time is waiting, so that few laps tell enough.
 */
const ON_A_PHONE: Conditions = {
  laps: 7,
  undisturbedMs: 2500,
  slowDown: likeASlowPhone,
};

interface Load {
  time: number;
  size: number;
}

interface Lap {
  ours: Load;
  rival: Load;
}

/** What the page itself knows of its start. */
function readStart() {
  const time = performance.getEntriesByName('first screen')[0]!.startTime;
  const resources = performance
    .getEntriesByType('resource')
    .filter(({ name, startTime }) => name.endsWith('.js') && startTime < time);
  return { time, scripts: resources.map(({ name }) => name) };
}

async function gzippedSize(address: string): Promise<number> {
  const script = await fetch(address);
  return gzipSync(await script.arrayBuffer()).length;
}

/**
 * Opens a page with nothing kept from before, until its first screen is rendered: the time, and the
 * scripts that it fetched.
 */
async function open(
  browser: Browser,
  address: string,
  { undisturbedMs, slowDown }: Conditions,
): Promise<Load> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await slowDown?.(await context.newCDPSession(page));
  await page.goto(address);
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

/** A release of the app beside the least that an app with screens can be. */
const firstLoad = () =>
  withFolder(async (folder): Promise<Result[]> => {
    const own = join(folder, 'own');
    const plain = join(folder, 'plain');
    await buildForBrowser({ release: true, folder: own });
    await run('expo', ['export', '--platform', 'web', '--output-dir', plain, 'bench/plainPage']);

    const rival = await serve(plain);
    const openInOneBrowser = (conditions: Conditions): Promise<Lap[]> =>
      withBrowser(
        own,
        ({ address, browser }) => openInTurn(browser, address, rival.address, conditions),
        { args: [ALONE] },
      );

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
        // 345 kB against 225. What grows it is most likely a screen that has come into the start: an
        // index exports it for others, and app/extensionTable.ts takes that index whole.
        limit: 1.6,
        unit: 'kB',
      },
      {
        name: 'time to the first screen',
        ...compare(laps, 'time'),
        // The same build has given 1.78 and 1.87 within an hour. What a person feels is the next one.
        limit: 2,
        unit: 'ms',
      },
      {
        name: 'time to the first screen on a slow phone over a mobile network',
        ...compare(phoneLaps, 'time'),
        limit: 1.45,
        unit: 'ms',
      },
    ];
  });

export default firstLoad;
