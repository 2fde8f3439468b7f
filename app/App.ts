import './gestures';
import { AppRegistry } from 'react-native';
import { buildApp } from './buildApp';

const Root = buildApp();

// The phones' projects start what has this name.
AppRegistry.registerComponent('main', () => Root);
