import { Share } from 'react-native';
import type { ShareContent } from './panels';
import { platform } from './platform';

/** Offers the user the ways in which the phone can pass something on. */
export function share({ title, message, url }: ShareContent): void {
  // Android shares one text; the address belongs into it.
  const text = platform === 'ios' ? message : [message, url].filter(Boolean).join('\n');

  Share.share({ title, url, message: text ?? '' }).catch((error: unknown) => {
    console.warn('Nothing could be shared.', error);
  });
}
