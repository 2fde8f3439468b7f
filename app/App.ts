import './gestures';
import { AppBuilder } from '@mavlin/core';
import { AppRegistry } from 'react-native';
import { extensionTable } from './extensionTable';

const Root = new AppBuilder().setExtensions(extensionTable).build();

// The phones' projects start what has this name.
AppRegistry.registerComponent('main', () => Root);
