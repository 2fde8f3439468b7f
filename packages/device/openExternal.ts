import { Linking } from 'react-native';
import { checkUrl } from './checkUrl';
import { placeIn } from './placeIn';
import { platform } from './platform';

/**
 * Hands an address to the app that is meant for it: browser, mail, phone, maps. Fails with a reason
 * to show.
 */
export async function openExternal(address: string): Promise<void> {
  const checked = checkUrl(address);
  // Android knows its settings by no address.
  if (checked === 'app-settings:') return Linking.openSettings();

  const place = platform === 'ios' ? placeIn(checked) : undefined;
  await Linking.openURL(place ? `maps:?q=${place}` : checked);
}
