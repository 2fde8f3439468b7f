import { cp } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { expo, finished, root } from './expo.mjs';
import sampleFiles from './sampleFiles.cjs';

/** Writes the browser build to a folder, with the sample services or, for a release, without them. */
export async function buildForBrowser({ release = false, folder = 'dist' } = {}) {
  const env = { EXPO_PUBLIC_RELEASE: String(release) };
  await finished(expo(['export', '--platform', 'web', '--output-dir', folder], { env, stdio: ['ignore', 'pipe', 'pipe'] }));
  if (release) return;
  for (const [address, place] of Object.entries(sampleFiles)) await cp(place, join(resolve(root, folder), address), { recursive: true });
}
