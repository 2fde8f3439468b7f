import '@expo/metro-runtime';
import { AppRegistry } from 'react-native';

async function start(): Promise<void> {
  await import('./app/App');
  AppRegistry.runApplication('Nuvelle', { rootTag: document.getElementById('root') });
}

void start();
