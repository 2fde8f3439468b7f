import { isIos, isWeb } from '@mavlin/core';

const IOS_MAPS = 'http://maps.apple.com';
const WEB_MAPS = 'https://maps.google.com';

/** A link that opens the place in the phone's maps. */
export function getMapUrl(latitude: number, longitude: number, label?: string): string {
  const position = `${latitude},${longitude}`;
  const name = label && encodeURIComponent(label);
  if (isIos) return `${IOS_MAPS}/?ll=${position}${name ? `&q=${name}` : ''}`;
  if (isWeb) return `${WEB_MAPS}/?q=${position}&z=8`;
  return `geo:${position}?q=${name || position}`;
}

/** The same for an address of which only the maps know where it is. */
export const getAddressUrl = (address: string): string =>
  `${isIos ? `${IOS_MAPS}/` : isWeb ? `${WEB_MAPS}/` : 'geo:0,0'}?q=${encodeURIComponent(address)}`;
