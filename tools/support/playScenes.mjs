import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { stripVTControlCharacters } from 'node:util';
import { build } from 'esbuild';
import { launchBrowser, PHONE } from './browser.mjs';
import { root } from './run.mjs';
import { serve } from './serve.mjs';

const ENDING = '.scene.ts', SIDE_BY_SIDE = 5;
process.setSourceMapsEnabled(true);
const cache = join(root, 'node_modules/.cache/scenes'), pictures = join(root, 'scenes/pictures');

/** Compiles `scenes/*.scene.ts` and gives their scenes, with the class that walks through them. */
async function load(only) {
  const files = (await readdir(join(root, 'scenes'))).filter((file) => file.endsWith(ENDING) && (!only || file === only + ENDING));
  if (!files.length) throw new Error(`There is no scenes/${only ?? '*'}${ENDING}`);
  await build({
    entryPoints: ['visit.ts', ...files].map((file) => join(root, 'scenes', file)),
    outdir: cache, outExtension: { '.js': '.mjs' }, bundle: true, splitting: true, format: 'esm', platform: 'node', packages: 'external', sourcemap: 'inline',
  });
  const compiled = (file) => import(`${pathToFileURL(join(cache, file.replace(/ts$/, 'mjs')))}?${Date.now()}`);
  const { Visit } = await compiled('visit.ts');
  const scenes = await Promise.all(files.map(async (file) => Object.entries((await compiled(file)).scenes).map(([name, scene]) => ({ file, name, scene }))));
  return { Visit, scenes: scenes.flat() };
}

/** The browser driver tells of every single try, in colour. */
const withoutDetails = (stack) => stripVTControlCharacters(stack).replace(/(Call log:\n.*)[^]*?(?=\n +at )/, '$1');

/** Plays the scenes in the browser build that lies in the folder; tells of each as it ends. */
export async function playScenes(folder, only, tell = () => {}) {
  const { Visit, scenes } = await load(only);
  await rm(pictures, { recursive: true, force: true });
  await mkdir(pictures, { recursive: true });
  const [site, browser] = await Promise.all([serve(folder), launchBrowser()]);
  const result = { passed: 0, failed: 0 };

  async function play({ file, name, scene }) {
    const start = Date.now(), context = await browser.newContext(PHONE);
    const visit = new Visit(await context.newPage(), site.address, pictures);
    let problem = null;
    try {
      await scene(visit);
      if (visit.faults.length) problem = `Errors in the console:\n${visit.faults.join('\n')}`;
    } catch (error) {
      problem = withoutDetails(error.stack);
    }
    const seconds = `${((Date.now() - start) / 1000).toFixed(1)} s`;
    if (problem) {
      const picture = await visit.picture(`failed ${name}`), log = picture.replace('.png', '.log');
      await writeFile(log, visit.console.join('\n'));
      tell(`✗ ${file}: ${name} (${seconds})\n${problem}\n${relative(root, picture)}\n${relative(root, log)}`);
    } else tell(`✓ ${file}: ${name} (${seconds})`);
    result[problem ? 'failed' : 'passed'] += 1;
    await context.close();
  }

  const waiting = [...scenes];
  const player = async () => { for (let next = waiting.shift(); next; next = waiting.shift()) await play(next); };
  await Promise.all(Array.from({ length: SIDE_BY_SIDE }, player));
  await browser.close();
  site.close();
  return result;
}
