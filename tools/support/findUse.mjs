import { ALONE, launchBrowser, PHONE } from './browser.mjs';
import { inPieces, readModule } from './findStart.mjs';
import { serve } from './serve.mjs';

/** Which characters of a script have run. Of the ranges around a character the innermost counts. */
function findRun({ source, functions }) {
  const run = new Uint8Array(source.length), sizeOf = ({ startOffset, endOffset }) => endOffset - startOffset;
  const ranges = functions.flatMap((one) => one.ranges).sort((a, b) => sizeOf(b) - sizeOf(a));
  for (const { startOffset, endOffset, count } of ranges) run.fill(Number(count > 0), startOffset, endOffset);
  return run;
}

/** Opens the built app as far as its first screen, and tells by the number of each module which share of it has run. */
export async function findUse(folder) {
  const [site, browser] = await Promise.all([serve(folder), launchBrowser({ args: [ALONE] })]), use = new Map();
  try {
    const page = await browser.newPage(PHONE);
    await page.coverage.startJSCoverage();
    await page.goto(site.address);
    await page.waitForFunction(() => performance.getEntriesByName('first screen').length);
    for (const script of await page.coverage.stopJSCoverage()) {
      const run = findRun(script);
      let start = 0;
      for (const piece of inPieces(script.source)) {
        const end = start + piece.length;
        if (piece.startsWith('__d')) use.set(readModule(piece).id, run.subarray(start, end).reduce((sum, one) => sum + one, 0) / piece.length);
        start = end + 1;
      }
    }
    return use;
  } finally {
    await browser.close();
    site.close();
  }
}
