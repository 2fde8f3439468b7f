import { checkUrl } from './checkUrl';
import { placeIn } from './placeIn';
import { record } from './record';

export async function openExternal(url: string): Promise<void> {
  const checked = checkUrl(url);
  record('opened', checked);
  const place = placeIn(checked);
  const page = place ? `https://www.openstreetmap.org/search?query=${place}` : checked;
  // A page opens in a new tab. Mail and phone need none, and would leave an empty one.
  if (/^https?:/i.test(page)) window.open(page, '_blank', 'noopener');
  else window.location.assign(page);
}
