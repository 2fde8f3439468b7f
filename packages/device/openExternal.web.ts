import { checkAddress } from './checkAddress';
import { record } from './record';

/** Only a phone knows what a place's own address means; elsewhere a page shows it. */
const asPage = (address: string): string =>
  address.replace(
    /^geo:([^?]*)(?:\?q=(.*))?$/i,
    (_whole, place: string, name?: string) =>
      `https://www.openstreetmap.org/search?query=${name ?? place}`,
  );

export async function openExternal(address: string): Promise<void> {
  const checked = checkAddress(address);
  record('opened', checked);
  const page = asPage(checked);
  // A page opens beside the app; mail and phone take over without one.
  if (/^https?:/i.test(page)) window.open(page, '_blank', 'noopener');
  else window.location.assign(page);
}
