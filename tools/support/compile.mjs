import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'esbuild';
import { root } from './run.mjs';

const ENDINGS = ['.tsx', '.ts', '.jsx', '.js', '.json'];
const common = {
  bundle: true, absWorkingDir: root, jsx: 'automatic', loader: { '.js': 'jsx', '.png': 'dataurl', '.wasm': 'empty' },
  // The app's code outside its own build: as the browser sees it.
  alias: { 'react-native': 'react-native-web' }, resolveExtensions: [...ENDINGS.map((ending) => `.web${ending}`), ...ENDINGS],
  define: { 'process.env.NODE_ENV': '"production"', __DEV__: 'false' },
};

/** These files know the project by the place where they lie. */
const toolsStayOutside = {
  name: 'tools stay outside',
  setup: ({ onResolve }) => { onResolve({ filter: /\/tools\/.*\.mjs$/ }, ({ path, resolveDir }) => ({ path: pathToFileURL(resolve(resolveDir, path)).href, external: true })); },
};

/** Compiles a few lines that import the project's files, for a page or for Node. */
export const compile = (lines, outfile, platform) => build({
  ...common,
  stdin: { contents: lines, resolveDir: root, loader: 'ts' },
  outfile,
  ...(platform === 'node'
    ? { platform, format: 'esm', plugins: [toolsStayOutside], banner: { js: "import { createRequire } from 'node:module'; const require = createRequire(import.meta.url);" } }
    : { platform, format: 'iife', minify: true, define: { ...common.define, 'process.env': '{}', global: 'globalThis' } }),
});
