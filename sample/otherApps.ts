import { hideSplashScreen } from '@mavlin/device';
import { AppRegistry } from 'react-native';

/**
 * What the page's address may ask for in place of the app: ?catalogue=<theme>, ?configuration=walk
 * or ?configuration=accounts.
 */
export async function runOtherApp(rootTag: Element | null): Promise<boolean> {
  const asked = new URLSearchParams(window.location.search);
  if (asked.has('catalogue')) {
    const { Catalogue } = await import('./catalogue');
    hideSplashScreen();
    AppRegistry.registerComponent('Catalogue', () => Catalogue);
    AppRegistry.runApplication('Catalogue', {
      rootTag,
      initialProps: { theme: asked.get('catalogue') },
    });

    return true;
  }

  if (asked.get('configuration') === 'walk') {
    const { registerWalk } = await import('./walk');
    registerWalk();
    AppRegistry.runApplication('Walk', { rootTag });
    return true;
  }

  if (asked.get('configuration') === 'accounts') {
    const { registerAccounts } = await import('./accounts');
    registerAccounts();
    AppRegistry.runApplication('Accounts', { rootTag });
    return true;
  }

  return false;
}
