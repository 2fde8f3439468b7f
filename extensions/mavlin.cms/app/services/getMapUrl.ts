import { isIos, isWeb } from '@mavlin/core';

const IOS_MAPS = 'http://maps.apple.com';
const WEB_MAPS = 'https://maps.google.com';

/** A URL that opens the coordinates in the maps app. */
export function getMapUrl(latitude: number, longitude: number, label?: string): string {
  const position = `${latitude},${longitude}`;
  const name = label && encodeURIComponent(label);
  if (isIos) return `${IOS_MAPS}/?ll=${position}${name ? `&q=${name}` : ''}`;
  if (isWeb) return `${WEB_MAPS}/?q=${position}&z=8`;
  return `geo:${position}?q=${name || position}`;
}

/** A URL that searches for an address in the maps app. */
export function getAddressUrl(address: string): string {
  const query = `?q=${encodeURIComponent(address)}`;
  if (isIos) return `${IOS_MAPS}/${query}`;
  if (isWeb) return `${WEB_MAPS}/${query}`;

  return `geo:0,0${query}`;
}
