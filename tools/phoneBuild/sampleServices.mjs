import { readFileSync } from 'node:fs';
import { compile } from '../support/compile.mjs';

const LINES = `
export { getResponse } from 'msw';
export { forgetAll } from './sample/memory';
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
