import { Image } from 'react-native';
import * as pictures from './icons';

// The bundler makes a picture a number on the phone, and its address in the browser.
const urlOf = (picture: number | { uri: string }): string =>
  typeof picture === 'number' ? Image.resolveAssetSource(picture).uri : picture.uri;

/** Addresses of the icons that come with the app, by file name. */
export const packagedIcons: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(pictures).map(([name, picture]) => [`${name}.png`, urlOf(picture)]),
);
