import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { launchBrowser } from './browser.mjs';
import { buildForBrowser } from './buildForBrowser.mjs';
import { serve } from './serve.mjs';

/**
 * Calls `work` with a temporary folder, and deletes that afterwards.
 * @template T
 * @param {(folder: string) => Promise<T>} work
 */
export async function withFolder(work) {
  const folder = await mkdtemp(join(tmpdir(), 'nuvelle-'));
  try {
    return await work(folder);
  } finally {
    await rm(folder, { recursive: true });
  }
}

/**
 * Calls `work` with a browser, and the URL at which the folder is served.
 * @template T
 * @param {string} folder
 * @param {(site: { url: string, browser: import('@playwright/test').Browser }) => Promise<T>} work
 * @param {{ args?: string[] }} [options]
 * @returns {Promise<T>}
 */
export async function withBrowser(folder, work, options) {
  const [site, browser] = await Promise.all([serve(folder), launchBrowser(options)]);
  try {
    return await work({ url: site.url, browser });
  } finally {
    await browser.close();
    site.close();
  }
}

/** Builds the app, and calls `work` with a browser and the URL of the app. */
export const withApp = (work) =>
  withFolder(async (folder) => {
    await buildForBrowser({ folder });
    return withBrowser(folder, work);
  });
