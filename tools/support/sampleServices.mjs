import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { compile } from './compile.mjs';
import { root } from './run.mjs';

const LINES = `
export { getResponse } from 'msw';
export { services } from './sample/hosts';
export { forgetAll } from './sample/memory';
export { answer } from './sample/overHttp';
export { findFilesIn } from './sample/overHttp/filesOnDisk';
export { handlers } from './sample/services';
export { behave, behaveAs } from './sample/switches';
`;

/** The services have to know how the app's extensions are called, but need none of their code. */
const namesAlone = {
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

/** Compiles the sample services for Node, where the phone's app asks them. */
export const compileServices = (file) => compile(LINES, file, 'node', [namesAlone]);

/**
 * Starts the sample services in this process. Gives what answers for them over HTTP: to the app, or
 * `forPeople`, who can follow each address in an answer.
 */
export async function startServices({ forPeople = false } = {}) {
  const file = join(root, 'node_modules/.cache/services/index.mjs');
  await compileServices(file);
  const { answer, findFilesIn, services } = await import(pathToFileURL(file).href);
  findFilesIn(join(root, 'sample/content'));

  return forPeople
    ? (request, response, handOn) => answer(request, response, handOn, services)
    : answer;
}
