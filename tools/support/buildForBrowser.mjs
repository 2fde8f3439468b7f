import { resolve } from 'node:path';
import { root, run } from './run.mjs';

/**
 * Writes the browser build to a folder, with the sample services or, for a release, without them.
 */
export async function buildForBrowser({ release = false, folder = 'dist' } = {}) {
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
    { EXPO_PUBLIC_RELEASE: String(release) },
  );
}
