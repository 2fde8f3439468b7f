import { AppBuilder } from '@mavlin/core';
import { AppRegistry } from 'react-native';
import { extensionTable } from '../../app/extensionTable';
import { BrokenScreen, PlainScreen } from './screens';

export { createWalkConfiguration } from './configuration';

const walk = { screens: { PlainScreen, NextScreen: PlainScreen, BrokenScreen } };

/** The app with plain screens, to be walked in each main layout: ?configuration=walk&layout=drawer. */
export function registerWalk(): void {
  const Root = new AppBuilder().setExtensions({ ...extensionTable, 'sample.walk': walk }).build();
  AppRegistry.registerComponent('Walk', () => Root);
}
