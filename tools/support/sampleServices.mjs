import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { compile } from './compile.mjs';
import { root } from './run.mjs';

const LINES = `
export { getResponse } from 'msw';
export { services } from './sample/hosts';
export { forgetAll } from './sample/memory';
export { respond } from './sample/overHttp';
export { findFilesIn } from './sample/overHttp/filesOnDisk';
export { handlers } from './sample/services';
export { behave, behaveAs } from './sample/switches';
`;

/** The services need the names of the app's extensions, and none of their code. */
const extensionNamesOnly = {
  name: 'names of extensions alone',
  load: {
    filter: { id: /\/app\/extensionTable\.ts$/ },
    handler(file) {
      const names = readFileSync(file, 'utf8').match(/(?<=^ +)'[\w.-]+'(?=:)/gm);
      return `export const extensionTable = { ${names.map((name) => `${name}: {}`).join()} };`;
    },
  },
  transform: {
    filter: { id: /\/(packages|extensions)\// },
    handler: (code) => ({ code, moduleSideEffects: false }),
  },
};

/** Compiles the sample services for Node. */
export const compileServices = (file) => compile(LINES, file, 'node', [extensionNamesOnly]);

/**
 * Compiles the sample services and gives the middleware that serves them over HTTP: to the app, or
 * `forPeople`, who can follow each URL in a response.
 */
export async function startServices({ forPeople = false } = {}) {
  const file = join(root, 'node_modules/.cache/services/index.mjs');
  await compileServices(file);
  const { respond, findFilesIn, services } = await import(pathToFileURL(file).href);
  findFilesIn(join(root, 'sample/content'));

  return forPeople
    ? (request, response, next) => respond(request, response, next, services)
    : respond;
}
