import { Linking } from 'react-native';
import { checkAddress } from './checkAddress';

/** Hands an address to the app that is meant for it: browser, mail, phone, maps. Fails with a reason to show. */
export async function openExternal(address: string): Promise<void> {
  await Linking.openURL(checkAddress(address));
}
