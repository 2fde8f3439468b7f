import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { launchBrowser } from './browser.mjs';
import { buildForBrowser } from './buildForBrowser.mjs';
import { serve } from './serve.mjs';

/** Hands the work a folder that is gone afterwards.
 * @template T
 * @param {(folder: string) => Promise<T>} work */
export async function withFolder(work) {
  const folder = await mkdtemp(join(tmpdir(), 'nuvelle-'));
  try {
    return await work(folder);
  } finally {
    await rm(folder, { recursive: true });
  }
}

/** Hands the work a browser, and the address at which the folder is served.
 * @template T
 * @param {string} folder
 * @param {(at: { address: string, browser: import('@playwright/test').Browser }) => Promise<T>} work
 * @param {{ args?: string[] }} [options]
 * @returns {Promise<T>} */
export async function withBrowser(folder, work, options) {
  const [site, browser] = await Promise.all([serve(folder), launchBrowser(options)]);
  try {
    return await work({ address: site.address, browser });
  } finally {
    await browser.close();
    site.close();
  }
}

/** Builds the app, and hands the work a browser and its address. */
export const withApp = (work) =>
  withFolder(async (folder) => {
    await buildForBrowser({ folder });
    return withBrowser(folder, work);
  });
