import react from '@vitejs/plugin-react';
import { defineConfig, loadEnv } from 'vite';
import { assets } from './tools/browserBuild/assets.mjs';
import { earlyConnection } from './tools/browserBuild/earlyConnection.mjs';
import { lazyParts } from './tools/browserBuild/lazyParts.mjs';
import { ownName } from './tools/browserBuild/ownName.mjs';
import { sampleFiles } from './tools/browserBuild/sampleFiles.mjs';
import { securityPolicy } from './tools/browserBuild/securityPolicy.mjs';
import sampleSettings from './tools/support/sampleSettings.js';

const ENDINGS = ['.tsx', '.ts', '.mjs', '.js', '.json'];

/**
 * The start needs two scripts: a browser loads both at the same time, and has the libraries in its
 * cache when only the app has changed. Code that several screens share is in a third one, which
 * loads with the first of them.
 */
const chunks = {
  // Otherwise the start would also load imports that it doesn't use.
  includeDependenciesRecursively: false,
  groups: [
    { name: 'libraries', test: /node_modules/, tags: ['$initial'] },
    { name: 'app', tags: ['$initial'] },
    { name: 'shared', minShareCount: 2 },
  ],
};

/**
 * A file of the app is left out if nothing from it is used, since it has no side effects. Only an
 * index may have some: the linter checks that.
 */
const usedFilesOnly = {
  moduleSideEffects: [
    { test: /\/(extensions|packages)\/.*\/(?!index\.)[^/]+$/, sideEffects: false },
  ],
};

/** The build for the browser. The one for phones is in metro.config.js. */
export default defineConfig(({ command, mode }) => {
  const own = loadEnv(mode, import.meta.dirname, 'EXPO_PUBLIC_');
  const isRelease = own.EXPO_PUBLIC_RELEASE === 'true';
  const settings = isRelease ? own : { ...own, ...sampleSettings };
  return {
    // A wrong URL gets a 404, and not the app.
    appType: 'mpa',
    // Otherwise the page requests a thousand files, which takes seconds.
    experimental: { bundledDev: true },
    plugins: [
      react(),
      assets,
      ownName,
      lazyParts,
      securityPolicy(settings),
      isRelease ? earlyConnection(settings) : sampleFiles,
    ],
    // Libraries for phones use these globals, which browsers don't have.
    define: {
      ...Object.fromEntries(
        Object.entries(settings).map(([name, value]) => [
          `process.env.${name}`,
          JSON.stringify(value),
        ]),
      ),
      'process.env.EXPO_OS': '"web"',
      'process.env': '{}',
      __DEV__: String(command === 'serve'),
      global: 'globalThis',
    },
    resolve: {
      alias: [{ find: /^react-native$/, replacement: 'react-native-web' }],
      extensions: [...ENDINGS.map((ending) => `.web${ending}`), ...ENDINGS],
      tsconfigPaths: true,
    },
    build: {
      // Older targets would compile `light-dark()` to CSS that doesn't follow the chosen theme.
      cssTarget: ['chrome123', 'firefox120', 'safari17.5'],
      // Otherwise all icons would be in the scripts of the start.
      assetsInlineLimit: 0,
      // `npm run bench firstLoad` checks the size of the start.
      chunkSizeWarningLimit: 1500,
      reportCompressedSize: false,
      rolldownOptions: {
        // During development the code has to stay in one chunk: React must load after Fast Refresh.
        output: { codeSplitting: command === 'build' && chunks },
        treeshake: usedFilesOnly,
        // React Native exports some of its types as if they were values.
        shimMissingExports: true,
        checks: { eval: false, shimmedExport: false },
      },
    },
  };
});
