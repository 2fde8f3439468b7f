import react from '@vitejs/plugin-react';
import { defineConfig, loadEnv } from 'vite';
import { assets } from './tools/browserBuild/assets.mjs';
import { lateParts } from './tools/browserBuild/lateParts.mjs';
import { lighterLibraries } from './tools/browserBuild/lighterLibraries.mjs';
import { onlyTheContract } from './tools/browserBuild/onlyTheContract.mjs';
import { quickToParse } from './tools/browserBuild/quickToParse.mjs';
import { sampleFiles } from './tools/browserBuild/sampleFiles.mjs';

const ENDINGS = ['.tsx', '.ts', '.mjs', '.js', '.json'];

/**
 * Files of ours are left out when nobody uses anything of theirs. What must run in any case stands
 * in an index.
 */
const runsUnused = (file) =>
  /\/(packages|extensions)\/.*(?<!\/index)\.tsx?$/.test(file) ? false : undefined;

/**
 * What the sample services share with the app would else tear it into a hundred scripts, which run
 * in another order than in a release.
 */
const besideTheSample = {
  codeSplitting: {
    includeDependenciesRecursively: true,
    groups: [
      { name: 'toolkit', test: /\/index\.(html|web\.ts)$/, priority: 1 },
      { name: 'app', test: /\/app\/App\.ts$/ },
    ],
  },
};

/**
 * index.web.ts imports the app late, since the sample services must stand before it: the browser
 * should not wait so long to fetch it.
 */
const fetchAppAtOnce = {
  name: 'fetch the app at once',
  transformIndexHtml: {
    order: 'post',
    handler(_html, { bundle = {} }) {
      const app = Object.values(bundle).find(({ moduleIds }) =>
        moduleIds?.some((id) => id.endsWith('/app/App.ts')),
      );
      return (
        app && [
          {
            tag: 'link',
            attrs: { rel: 'modulepreload', crossorigin: true, href: `/${app.fileName}` },
          },
        ]
      );
    },
  },
};

/** The app in the browser; phones have metro.config.js. */
export default defineConfig(({ command, mode }) => {
  const settings = loadEnv(mode, import.meta.dirname, 'EXPO_PUBLIC_');
  const isRelease = settings.EXPO_PUBLIC_RELEASE === 'true';
  return {
    appType: 'mpa',
    // Else the page asks for a thousand files, and each load takes seconds.
    experimental: { bundledDev: true },
    plugins: [
      react(),
      assets,
      lateParts,
      lighterLibraries,
      onlyTheContract,
      fetchAppAtOnce,
      quickToParse,
      !isRelease && sampleFiles,
    ],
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
      assetsInlineLimit: 0,
      chunkSizeWarningLimit: 1500,
      reportCompressedSize: false,
      rolldownOptions: {
        // The toolkit's modules export some of their types as if they were values.
        shimMissingExports: true,
        checks: { eval: false, shimmedExport: false },
        treeshake: { moduleSideEffects: runsUnused },
        output: isRelease ? {} : besideTheSample,
      },
    },
  };
});
