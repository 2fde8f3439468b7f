import { cp, readdir, readFile, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { root, run } from './run.mjs';
import sampleFiles from './sampleFiles.js';

const SCRIPTS = '_expo/static/js/web';

/** The app is a script of its own, which the page asks for only when the first ones have run. With this it is there by then. */
async function loadAppEarly(folder) {
  const app = (await readdir(join(folder, SCRIPTS))).find((file) => file.startsWith('App-')), page = join(folder, 'index.html');
  const html = await readFile(page, 'utf8');
  await writeFile(page, html.replace('</head>', `<link rel="preload" as="script" href="/${SCRIPTS}/${app}" /></head>`));
}

/** Writes the browser build to a folder, with the sample services or, for a release, without them. */
export async function buildForBrowser({ release = false, folder = 'dist' } = {}) {
  const target = resolve(root, folder);
  await run('expo', ['export', '--platform', 'web', '--output-dir', target], { EXPO_PUBLIC_RELEASE: String(release) });
  await loadAppEarly(target);
  if (release) return;
  for (const [address, place] of Object.entries(sampleFiles)) await cp(place, join(target, address), { recursive: true });
}
