import { hideSplashScreen } from '@mavlin/device';
import { AppRegistry } from 'react-native';

/**
 * Runs what the page's URL names in place of the app: ?catalogue=<theme>, ?configuration=walk or
 * ?configuration=accounts. Gives false where it names nothing.
 */
export async function runOtherApp(rootTag: Element | null): Promise<boolean> {
  const parameters = new URLSearchParams(window.location.search);
  if (parameters.has('catalogue')) {
    const { Catalogue } = await import('./catalogue');
    hideSplashScreen();
    AppRegistry.registerComponent('Catalogue', () => Catalogue);
    AppRegistry.runApplication('Catalogue', {
      rootTag,
      initialProps: { theme: parameters.get('catalogue') },
    });

    return true;
  }

  if (parameters.get('configuration') === 'walk') {
    const { registerWalk } = await import('./walk');
    registerWalk();
    AppRegistry.runApplication('Walk', { rootTag });
    return true;
  }

  if (parameters.get('configuration') === 'accounts') {
    const { registerAccounts } = await import('./accounts');
    registerAccounts();
    AppRegistry.runApplication('Accounts', { rootTag });
    return true;
  }

  return false;
}
