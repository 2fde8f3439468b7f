import { Image } from 'react-native';
import * as pictures from './icons';

// An imported picture is a number on phones, and an object with its URL in the browser.
const urlOf = (picture: number | { uri: string }): string =>
  typeof picture === 'number' ? Image.resolveAssetSource(picture).uri : picture.uri;

/** The URLs of the icons in the app's package, by file name. */
export const packagedIcons: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(pictures).map(([name, picture]) => [`${name}.png`, urlOf(picture)]),
);
