// Brings what loads the parts of the app that come late.
import 'expo';
import '@expo/metro-runtime';
import { AppRegistry } from 'react-native';

const rootTag = document.getElementById('root');

async function startWithSampleServices(): Promise<void> {
  const { runOtherApp, startServices } = await import('./sample');
  await startServices();
  if (await runOtherApp(rootTag)) return;
  await import('./app/App');
  AppRegistry.runApplication('Nuvelle', { rootTag });
}

if (process.env.EXPO_PUBLIC_RELEASE === 'true') {
  // Not late: it would be asked for only when this file has run.
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import at the top would also load it before the sample services
  require('./app/App');
  AppRegistry.runApplication('Nuvelle', { rootTag });
} else void startWithSampleServices();
