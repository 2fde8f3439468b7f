// npm run scenes [-- <name>]: builds the app and plays its scenes, or those of scenes/<name>.scene.ts.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildForBrowser } from './support/buildForBrowser.mjs';
import { playScenes } from './support/playScenes.mjs';

const folder = await mkdtemp(join(tmpdir(), 'nuvelle-'));
try {
  await buildForBrowser({ folder });
  const { passed, failed } = await playScenes(folder, process.argv[2], console.log);
  console.log(`${passed} passed, ${failed} failed; pictures in scenes/pictures/`);
  process.exitCode = failed ? 1 : 0;
} finally {
  await rm(folder, { recursive: true });
}
