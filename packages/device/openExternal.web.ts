import { checkAddress } from './checkAddress';
import { record } from './record';

export async function openExternal(address: string): Promise<void> {
  const checked = checkAddress(address);
  record('opened', checked);
  // A page opens beside the app; mail, phone and maps take over without one.
  if (/^https?:/i.test(checked)) window.open(checked, '_blank', 'noopener');
  else window.location.assign(checked);
}
