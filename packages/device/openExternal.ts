import { Linking } from 'react-native';
import { checkAddress } from './checkAddress';

/**
 * Hands an address to the app that is meant for it: browser, mail, phone, maps. Fails with a reason
 * to show.
 */
export async function openExternal(address: string): Promise<void> {
  const checked = checkAddress(address);
  // Android knows its settings by no address.
  await (checked === 'app-settings:' ? Linking.openSettings() : Linking.openURL(checked));
}
