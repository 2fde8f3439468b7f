import { mkdtemp, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { FullConfig } from '@playwright/test';
import { buildForBrowser } from '../../tools/support/buildForBrowser.mjs';
import { keptBuildForPhone } from '../../tools/support/buildForPhone.mjs';

const builds: Readonly<Record<string, (folder: string) => Promise<unknown>>> = {
  browser: (folder) => buildForBrowser({ folder }),
  android: async (folder) => symlink(await keptBuildForPhone('android'), folder, 'junction'),
  ios: async (folder) => symlink(await keptBuildForPhone('ios'), folder, 'junction'),
  development: async (folder) =>
    symlink(await keptBuildForPhone('development'), folder, 'junction'),
};

/**
 * Builds the app for each Playwright project, unless APP_BUILDS already names a folder with the
 * builds. Sets APP_BUILDS for the workers.
 */
export default async function buildApp({ filteredProjects }: FullConfig) {
  if (process.env['APP_BUILDS']) return;
  const folder = await mkdtemp(join(tmpdir(), 'nuvelle-'));
  await Promise.all(filteredProjects.map(({ name }) => builds[name]!(join(folder, name))));
  process.env['APP_BUILDS'] = folder;

  return () => rm(folder, { recursive: true });
}
