import { Linking } from 'react-native';
import { checkUrl } from './checkUrl';
import { placeIn } from './placeIn';
import { platform } from './platform';

/**
 * Opens a URL with the app that is meant for it: browser, mail, phone or maps. Rejects if the URL
 * is refused or no app can open it.
 */
export async function openExternal(url: string): Promise<void> {
  const checked = checkUrl(url);
  // Android's settings have no URL.
  if (checked === 'app-settings:') return Linking.openSettings();

  const place = platform === 'ios' ? placeIn(checked) : undefined;
  await Linking.openURL(place ? `maps:?q=${place}` : checked);
}
