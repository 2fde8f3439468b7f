import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession, Request } from '@playwright/test';
import { ALONE, PHONE } from '../tools/support/browser.mjs';
import { buildForBrowser } from '../tools/support/buildForBrowser.mjs';
import { startServices } from '../tools/support/sampleServices.mjs';
import sampleSettings from '../tools/support/sampleSettings.js';
import { listen } from '../tools/support/serve.mjs';
import { withBrowser, withFolder } from '../tools/support/withApp.mjs';
import type { Result } from './result';
import { median } from './support/inTurn';
import { likeASlowPhone } from './support/slowPhone';

const LAPS = 7;
/** All that a first visit may cost before she sees the home page whole. */
const MOST_KB = 435;

interface View {
  /** When the first screen stands, without what the services have to tell. */
  firstScreen: number;
  /** When its picture, the largest thing in it, is there too. */
  whole: number;
  size: number;
}

declare global {
  interface Window {
    picture?: { time: number; paintedAt: number };
  }
}

/** Runs in the page. */
function watchForPicture(): void {
  new PerformanceObserver((list) => {
    const largest = list.getEntries().at(-1) as PerformanceEntry & { url: string };
    if (!largest.url) return;
    const time = largest.startTime;
    window.picture = { time, paintedAt: performance.timeOrigin + time };
  }).observe({ type: 'largest-contentful-paint', buffered: true });
}

/** A release asks its services over https, each at a name of its own: here they are on this machine. */
async function leadToServices(session: CDPSession, address: string): Promise<void> {
  session.on('Fetch.requestPaused', ({ requestId, request }) => {
    const url = request.url.replace('https://', `${address}/`);
    // The page may be closed before it has an answer.
    session.send('Fetch.continueRequest', { requestId, url }).catch(() => {});
  });

  await session.send('Fetch.enable', { patterns: [{ urlPattern: 'https://*' }] });
}

async function packedSize(request: Request): Promise<number> {
  const response = await request.response();
  return gzipSync(await response!.body()).length / 1000;
}

/** Opens the app with nothing kept from before, until its home page is whole. */
async function open(browser: Browser, address: string, services: string): Promise<View> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await likeASlowPhone(session);
  await leadToServices(session, services);

  const finished: Request[] = [];
  page.on('requestfinished', (request) => finished.push(request));
  await page.addInitScript(watchForPicture);
  await page.goto(address);
  await page.waitForFunction(() => window.picture);

  const { picture, firstScreen } = await page.evaluate(() => ({
    picture: window.picture!,
    firstScreen: performance.getEntriesByName('first screen')[0]!.startTime,
  }));
  const needed = finished.filter((request) => {
    const { startTime, responseEnd } = request.timing();
    return startTime + responseEnd <= picture.paintedAt;
  });
  const sizes = await Promise.all(needed.map(packedSize));
  await context.close();

  return {
    firstScreen,
    whole: picture.time,
    size: sizes.reduce((sum, size) => sum + size, 0),
  };
}

/** What a release costs its visitor before the home page is whole, with services that answer. */
const firstView = () =>
  withFolder(async (folder): Promise<Result[]> => {
    await buildForBrowser({ release: true, folder, settings: sampleSettings });
    const services = await listen(await startServices());
    const views: View[] = [];

    await withBrowser(
      folder,
      async ({ address, browser }) => {
        while (views.length < LAPS) views.push(await open(browser, address, services.address));
      },
      { args: [ALONE] },
    );
    services.close();

    const size = median(views.map((view) => view.size));

    return [
      {
        name: 'all that is fetched until the home page is whole, gzip',
        ours: size,
        rival: MOST_KB,
        ratio: size / MOST_KB,
        limit: 1,
        unit: 'kB',
      },
      {
        name: 'time until the home page is whole on a slow phone, against its first screen',
        ours: median(views.map(({ whole }) => whole)),
        rival: median(views.map(({ firstScreen }) => firstScreen)),
        ratio: median(views.map(({ whole, firstScreen }) => whole / firstScreen)),
        limit: 1.5,
        unit: 'ms',
      },
    ];
  });

export default firstView;
