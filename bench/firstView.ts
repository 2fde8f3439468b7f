import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession, Request } from '@playwright/test';
import { OFFLINE, PHONE } from '../tools/support/browser.mjs';
import { buildForBrowser } from '../tools/support/buildForBrowser.mjs';
import { startServices } from '../tools/support/sampleServices.mjs';
import sampleSettings from '../tools/support/sampleSettings.js';
import { listen } from '../tools/support/serve.mjs';
import { withBrowser, withFolder } from '../tools/support/withApp.mjs';
import type { Result } from './result';
import { median } from './support/inTurn';
import { emulateSlowPhone } from './support/slowPhone';

const LAPS = 7;
/** The most that a first visit may load before the home page is complete. */
const MOST_KB = 435;

interface View {
  /** When the first screen is rendered, still without content. */
  firstScreen: number;
  /** When its picture, the largest thing on it, is painted. */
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

/** Redirects the release's requests to the sample services on this machine. */
async function redirectToServices(session: CDPSession, servicesUrl: string): Promise<void> {
  session.on('Fetch.requestPaused', ({ requestId, request }) => {
    const url = request.url.replace('https://', `${servicesUrl}/`);
    // Fails if the page is closed meanwhile.
    session.send('Fetch.continueRequest', { requestId, url }).catch(() => {});
  });

  await session.send('Fetch.enable', { patterns: [{ urlPattern: 'https://*' }] });
}

async function packedSize(request: Request): Promise<number> {
  const response = await request.response();
  return gzipSync(await response!.body()).length / 1000;
}

/** Opens the app with an empty cache and waits until its home page is complete. */
async function open(browser: Browser, url: string, services: string): Promise<View> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await emulateSlowPhone(session);
  await redirectToServices(session, services);

  const finished: Request[] = [];
  page.on('requestfinished', (request) => finished.push(request));
  await page.addInitScript(watchForPicture);
  await page.goto(url);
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

/** What a release loads until its home page is complete, with content. */
const firstView = () =>
  withFolder(async (folder): Promise<Result[]> => {
    await buildForBrowser({ release: true, folder, settings: sampleSettings });
    const services = await listen(await startServices());
    const views: View[] = [];

    await withBrowser(
      folder,
      async ({ url, browser }) => {
        while (views.length < LAPS) views.push(await open(browser, url, services.url));
      },
      { args: [OFFLINE] },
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
