import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { stripVTControlCharacters } from 'node:util';
import { build } from 'rolldown';
import { PHONE } from './browser.mjs';
import { root } from './run.mjs';

const ENDING = '.scene.ts';
const SIDE_BY_SIDE = 5;
const LONGEST_MS = 300_000;
const cache = join(root, 'node_modules/.cache/scenes');
const pictures = join(root, 'scenes/pictures');
process.setSourceMapsEnabled(true);

/** Compiles `scenes/*.scene.ts` and gives their scenes, with the class that walks through them. */
async function load(only) {
  const files = (await readdir(join(root, 'scenes'))).filter(
    (file) => file.endsWith(ENDING) && (!only || file === only + ENDING),
  );
  if (!files.length) throw new Error(`There is no scenes/${only ?? '*'}${ENDING}`);
  await build({
    cwd: root,
    input: ['visit.ts', ...files].map((file) => join(root, 'scenes', file)),
    platform: 'node',
    external: /^[^./]/,
    logLevel: 'warn',
    output: { dir: cache, entryFileNames: '[name].mjs', sourcemap: 'inline' },
  });
  const compiled = (file) => import(pathToFileURL(join(cache, file.replace(/ts$/, 'mjs'))));
  const { Visit } = await compiled('visit.ts');
  const scenes = await Promise.all(
    files.map(async (file) =>
      Object.entries((await compiled(file)).scenes).map(([name, scene]) => ({ file, name, scene })),
    ),
  );

  return { Visit, scenes: scenes.flat() };
}

/** The browser driver tells of every single try, in colour. */
const withoutDetails = (stack) =>
  stripVTControlCharacters(stack).replace(/(Call log:\n.*)[^]*?(?=\n +at )/, '$1');

async function play(scene, visit) {
  let timer;
  const end = new Promise((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('It was not over after five minutes.')), LONGEST_MS);
  });

  try {
    await Promise.race([scene(visit), end]);
    return visit.faults.length ? `Errors in the console:\n${visit.faults.join('\n')}` : null;
  } catch (error) {
    return withoutDetails(error.stack);
  } finally {
    clearTimeout(timer);
  }
}

/** Plays the scenes, some side by side, and tells of each as it ends. */
export async function playScenes({ address, browser }, { only, tell }) {
  const { Visit, scenes } = await load(only);
  const result = { passed: 0, failed: 0 };
  if (!only) await rm(pictures, { recursive: true, force: true });
  await mkdir(pictures, { recursive: true });

  const player = async () => {
    for (let next = scenes.shift(); next; next = scenes.shift()) {
      const start = Date.now();
      const context = await browser.newContext(PHONE);
      const visit = new Visit(await context.newPage(), address, pictures);
      const problem = await play(next.scene, visit);
      const line = `${next.file}: ${next.name} (${((Date.now() - start) / 1000).toFixed(1)} s)`;
      if (problem) {
        const log = join(pictures, `failed-${next.name.replace(/\W+/g, '-')}.log`);
        await writeFile(log, visit.console.join('\n'));
        const picture = await visit.picture(`failed ${next.name}`).then(
          (path) => relative(root, path),
          () => 'The page was too busy for a picture.',
        );
        tell(`✗ ${line}\n${problem}\n${picture}\n${relative(root, log)}`);
      } else {
        tell(`✓ ${line}`);
      }

      result[problem ? 'failed' : 'passed'] += 1;
      await context.close();
    }
  };

  await Promise.all(Array.from({ length: SIDE_BY_SIDE }, player));

  return result;
}
