import { basename, dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'rolldown';
import { root } from './run.mjs';
import sampleSettings from './sampleSettings.js';

const ENDINGS = ['.tsx', '.ts', '.jsx', '.js', '.json'];
const ENTRY = 'lines';
const define = {
  ...Object.fromEntries(
    Object.entries(sampleSettings).map(([name, value]) => [
      `process.env.${name}`,
      JSON.stringify(value),
    ]),
  ),
  'process.env.NODE_ENV': '"production"',
  __DEV__: 'false',
};

/** @returns {import('rolldown').Plugin} */
const virtualEntry = (lines) => ({
  name: 'virtual entry',
  resolveId: (source) => (source === ENTRY ? resolve(root, `${ENTRY}.ts`) : undefined),
  load: (file) => (file === resolve(root, `${ENTRY}.ts`) ? lines : undefined),
});

/** Tools are not compiled: they find the project by their own path. */
const toolsStayOutside = {
  name: 'tools stay outside',
  resolveId: {
    filter: { id: /\/tools\/.*\.m?js$/ },
    handler: (source, importer) => ({
      id: pathToFileURL(resolve(importer, '..', source)).href,
      external: true,
    }),
  },
};

/**
 * Compiles a few lines that import the project's files, for a page or for Node.
 * @param {string} lines
 * @param {string} file
 * @param {'browser' | 'node'} platform
 * @param {import('rolldown').Plugin[]} [plugins]
 */
export const compile = (lines, file, platform, plugins = []) =>
  build({
    cwd: root,
    input: ENTRY,
    platform,
    tsconfig: true,
    logLevel: 'silent',
    // Resolves the app's code as its browser build does.
    resolve: {
      alias: { 'react-native$': 'react-native-web' },
      extensions: [...ENDINGS.map((ending) => `.web${ending}`), ...ENDINGS],
    },
    moduleTypes: { '.js': 'jsx', '.png': 'dataurl', '.wasm': 'binary' },
    shimMissingExports: true,
    ...(platform === 'node'
      ? {
          plugins: [virtualEntry(lines), toolsStayOutside, ...plugins],
          transform: { define },
          output: {
            dir: dirname(file),
            entryFileNames: basename(file),
            chunkFileNames: '[name]-[hash].mjs',
            format: 'esm',
          },
        }
      : {
          plugins: [virtualEntry(lines), ...plugins],
          transform: { define: { ...define, 'process.env': '{}', global: 'globalThis' } },
          output: { file, format: 'iife', minify: true },
        }),
  });
