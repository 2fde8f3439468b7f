import './app/App';
import { AppRegistry } from 'react-native';

async function start(): Promise<void> {
  const rootTag = document.getElementById('root');
  if (process.env.EXPO_PUBLIC_RELEASE !== 'true') {
    await import('./sample/siteData');
    const { runOtherApp, startServices } = await import('./sample');
    await startServices();
    if (await runOtherApp(rootTag)) return;
  }

  AppRegistry.runApplication('main', { rootTag });
}

void start();
