// Brings what loads the parts of the app that come late.
import 'expo';
import '@expo/metro-runtime';
import { AppRegistry } from 'react-native';

declare global {
  // The bundler's own way to load what comes late.
  var __loadBundleAsync: (path: string) => Promise<void>;
}

// What late parts share comes with the first of them: see tools/support/arrangeScripts.mjs.
const { lateScript } = document.documentElement.dataset, load = globalThis.__loadBundleAsync;
if (lateScript) globalThis.__loadBundleAsync = async (path) => { await Promise.all([load(lateScript), load(path)]); };

async function start(): Promise<void> {
  const rootTag = document.getElementById('root');
  if (process.env.EXPO_PUBLIC_RELEASE !== 'true') {
    const { runOtherApp, startServices } = await import('./sample');
    await startServices();
    if (await runOtherApp(rootTag)) return;
  }
  await import('./app/App');
  AppRegistry.runApplication('Nuvelle', { rootTag });
}

void start();
