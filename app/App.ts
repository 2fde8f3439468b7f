import './gestures';
import { AppRegistry } from 'react-native';
import { buildApp } from './buildApp';

const Root = buildApp();

AppRegistry.registerComponent('Nuvelle', () => Root);
