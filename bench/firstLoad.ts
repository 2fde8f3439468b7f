import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from '@playwright/test';
import { ALONE, PHONE } from '../tools/support/browser.mjs';
import { buildForBrowser } from '../tools/support/buildForBrowser.mjs';
import { run } from '../tools/support/run.mjs';
import { serve } from '../tools/support/serve.mjs';
import { withBrowser, withFolder } from '../tools/support/withApp.mjs';
import type { Result } from './result';
import { median } from './support/inTurn';

const LAPS = 8;
/** One and the same browser gives much the same ratio at each lap; the next one gives another. */
const BROWSERS = 6;
/** Asked earlier, a page would have to take in the browser driver's own script while it starts. */
const UNDISTURBED_MS = 1500;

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
 * Opens a page with nothing kept from before, until its first screen is drawn: the time, and the
 * scripts that it fetched.
 */
async function open(browser: Browser, address: string): Promise<Load> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await page.goto(address);
  await page.waitForTimeout(UNDISTURBED_MS);
  await page.waitForFunction(() => performance.getEntriesByName('first screen').length);
  const { time, scripts } = await page.evaluate(readStart);
  await context.close();
  const sizes = await Promise.all(scripts.map(gzippedSize));

  return { time, size: sizes.reduce((sum, size) => sum + size, 0) / 1000 };
}

async function openInTurn(browser: Browser, ours: string, rival: string): Promise<Lap[]> {
  const lap = async () => ({ ours: await open(browser, ours), rival: await open(browser, rival) });
  await lap();
  const laps = [await lap()];
  while (laps.length < LAPS) laps.push(await lap());
  return laps;
}

/** A release of the app beside the least that an app with screens can be. */
const firstLoad = () =>
  withFolder(async (folder): Promise<Result[]> => {
    const own = join(folder, 'own');
    const plain = join(folder, 'plain');
    await buildForBrowser({ release: true, folder: own });
    await run('expo', ['export', '--platform', 'web', '--output-dir', plain, 'bench/plainPage']);

    const rival = await serve(plain);
    const laps: Lap[] = [];
    for (let count = 0; count < BROWSERS; count++) {
      const ofThisBrowser: readonly Lap[] = await withBrowser(
        own,
        ({ address, browser }) => openInTurn(browser, address, rival.address),
        { args: [ALONE] },
      );
      laps.push(...ofThisBrowser);
    }

    rival.close();

    const compare = (what: keyof Load) => ({
      ours: median(laps.map((lap) => lap.ours[what])),
      rival: median(laps.map((lap) => lap.rival[what])),
      ratio: median(laps.map((lap) => lap.ours[what] / lap.rival[what])),
    });

    return [
      {
        name: 'scripts fetched until the first screen, gzip',
        ...compare('size'),
        limit: 2,
        unit: 'kB',
      },
      { name: 'time to the first screen', ...compare('time'), limit: 1.75, unit: 'ms' },
    ];
  });

export default firstLoad;
