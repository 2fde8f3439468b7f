// Brings what loads the parts of the app that come late.
import 'expo';
import '@expo/metro-runtime';
import { AppRegistry } from 'react-native';

async function start(): Promise<void> {
  const rootTag = document.getElementById('root');
  const theme = new URLSearchParams(window.location.search).get('catalogue');
  if (process.env.EXPO_PUBLIC_RELEASE !== 'true' && theme !== null) {
    const { Catalogue } = await import('./sample/catalogue');
    AppRegistry.registerComponent('Catalogue', () => Catalogue);
    AppRegistry.runApplication('Catalogue', { rootTag, initialProps: { theme } });
    return;
  }
  await import('./app/App');
  AppRegistry.runApplication('Nuvelle', { rootTag });
}

void start();
