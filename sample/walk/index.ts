import { hideShortcuts } from 'mavlin.application';
import { AppRegistry } from 'react-native';
import { buildApp } from '../../app/buildApp';
import { EVENINGS } from './configuration';
import { BrokenScreen, PlainScreen } from './screens';

export { createWalkConfiguration } from './configuration';
export { Plain } from './screens';

const walk = {
  screens: { PlainScreen, NextScreen: PlainScreen, BrokenScreen },
  actions: { hideEvenings: () => hideShortcuts([EVENINGS]) },
};

/** The app with plain screens. */
export const buildWalk = () => buildApp({ 'sample.walk': walk });

/** To be walked in each main layout: ?configuration=walk&layout=drawer. */
export const registerWalk = (): void => {
  AppRegistry.registerComponent('Walk', buildWalk);
};
