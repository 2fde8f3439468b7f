import { checkUrl } from './checkUrl';
import { placeIn } from './placeIn';
import { record } from './record';

export async function openExternal(address: string): Promise<void> {
  const checked = checkUrl(address);
  record('opened', checked);
  const place = placeIn(checked);
  const page = place ? `https://www.openstreetmap.org/search?query=${place}` : checked;
  // A page opens beside the app; mail and phone take over without one.
  if (/^https?:/i.test(page)) window.open(page, '_blank', 'noopener');
  else window.location.assign(page);
}
