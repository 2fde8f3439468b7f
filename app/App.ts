import './gestures';
import { AppRegistry } from 'react-native';
import { buildApp } from './buildApp';

const Root = buildApp();

// The native projects start the component with this name.
AppRegistry.registerComponent('main', () => Root);
