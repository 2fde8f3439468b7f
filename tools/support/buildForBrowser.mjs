import { resolve } from 'node:path';
import { root, run } from './run.mjs';

/**
 * Writes the browser build to a folder, with the sample services or, for a release, without them.
 * `settings` override those of the owner.
 * @param {{ release?: boolean, folder?: string, settings?: NodeJS.Dict<string> }} [options]
 */
export async function buildForBrowser({ release = false, folder = 'dist', settings } = {}) {
  await run(
    'vite',
    [
      'build',
      '--outDir',
      resolve(root, folder),
      '--emptyOutDir',
      '--logLevel',
      'warn',
      '--bypass-lock',
    ],
    { ...settings, EXPO_PUBLIC_RELEASE: String(release) },
  );
}
