import { cp } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { arrangeScripts } from './arrangeScripts.mjs';
import { findUse } from './findUse.mjs';
import { root, run } from './run.mjs';
import sampleFiles from './sampleFiles.js';

/** Writes the browser build to a folder, with the sample services or, for a release, without them. */
export async function buildForBrowser({ release = false, folder = 'dist' } = {}) {
  const target = resolve(root, folder);
  await run('expo', ['export', '--platform', 'web', '--output-dir', target], { EXPO_PUBLIC_RELEASE: String(release) });
  await arrangeScripts(target, release ? await findUse(target) : undefined);
  if (release) return;
  for (const [address, place] of Object.entries(sampleFiles)) await cp(place, join(target, address), { recursive: true });
}
