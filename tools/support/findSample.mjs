import { readdir, readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { root } from './run.mjs';

const filesIn = async (folder, endings) =>
  (await readdir(folder, { recursive: true }))
    .filter((file) => endings.includes(extname(file)))
    .map((file) => join(folder, file));

/**
 * Throws if one of these files of a release contains parts of the sample services: their library,
 * or any of their sentences.
 */
export async function findSampleIn(files) {
  const sources = await Promise.all(
    (await filesIn(join(root, 'sample'), ['.ts', '.tsx'])).map((file) => readFile(file, 'utf8')),
  );
  const texts = sources.flatMap((source) =>
    [...source.matchAll(/'([^'\n]{30,})'/g)]
      .map(([, text]) => text)
      .filter((text) => text.includes(' ')),
  );
  const found = [];
  for (const file of files) {
    const content = await readFile(file, 'utf8');
    found.push(
      ...['mockServiceWorker', ...texts]
        .filter((text) => content.includes(text))
        .map((text) => `${file}: ${text}`),
    );
  }

  if (found.length) {
    throw new Error(`The release build holds parts of the sample services:\n${found.join('\n')}`);
  }
}

/** The same for the folder of a browser release. */
export const findSample = async (folder) =>
  findSampleIn(await filesIn(folder, ['.js', '.html', '.json']));
