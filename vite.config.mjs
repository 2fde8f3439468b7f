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
 * What the start needs comes in two scripts: a browser reads both at the same time, and keeps the
 * libraries when only the app has changed. What several screens share comes in a third one, with the
 * first of them.
 */
const chunks = {
  // Else the start would also fetch what its files import for others.
  includeDependenciesRecursively: false,
  groups: [
    { name: 'libraries', test: /node_modules/, tags: ['$initial'] },
    { name: 'app', tags: ['$initial'] },
    { name: 'shared', minShareCount: 2 },
  ],
};

/**
 * A file of ours counts only for who uses something of it, as in the phones' bundles. What the start
 * must know of stands in an index: the linter sees to that.
 */
const usedFilesOnly = {
  moduleSideEffects: [
    { test: /\/(extensions|packages)\/.*\/(?!index\.)[^/]+$/, sideEffects: false },
  ],
};

/** The app in the browser; phones have metro.config.js. */
export default defineConfig(({ command, mode }) => {
  const own = loadEnv(mode, import.meta.dirname, 'EXPO_PUBLIC_');
  const isRelease = own.EXPO_PUBLIC_RELEASE === 'true';
  const settings = isRelease ? own : { ...own, ...sampleSettings };
  return {
    // An address that leads to nothing is told as such, not answered with the app.
    appType: 'mpa',
    // Else the page asks for a thousand files, and each load takes seconds.
    experimental: { bundledDev: true },
    plugins: [
      react(),
      assets,
      ownName,
      lazyParts,
      securityPolicy(settings),
      isRelease ? earlyConnection(settings) : sampleFiles,
    ],
    // Libraries for phones read these names, which no browser knows.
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
      // An older form of the colours for day and night would not follow the chosen theme.
      cssTarget: ['chrome123', 'firefox120', 'safari17.5'],
      // Else all icons would come with the scripts of the start.
      assetsInlineLimit: 0,
      // `npm run bench firstLoad` watches what the start weighs.
      chunkSizeWarningLimit: 1500,
      reportCompressedSize: false,
      rolldownOptions: {
        // In the running app React would be there before what refreshes it.
        output: { codeSplitting: command === 'build' && chunks },
        treeshake: usedFilesOnly,
        // React Native's modules export some of their types as if they were values.
        shimMissingExports: true,
        checks: { eval: false, shimmedExport: false },
      },
    },
  };
});
