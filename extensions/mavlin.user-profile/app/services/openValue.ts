import { openExternal } from '@mavlin/device';
import { Toast } from '@mavlin/ui';
import { text } from '../texts';

/** What a tap on a text of that variant opens. */
const ADDRESSES: Readonly<Record<string, ((value: string) => string) | undefined>> = {
  url: (value) => (/^https?:\/\//i.test(value.trim()) ? value.trim() : `http://${value.trim()}`),
  email: (value) => `mailto:${value}`,
  phone: (value) => `tel:${value}`,
  instagram: (value) => `https://www.instagram.com/${value.replace('@', '')}`,
};

export const isLink = (variant: string): boolean => variant in ADDRESSES;

export function openValue(variant: string, value: string): void {
  openExternal(ADDRESSES[variant]!(value)).catch(() => {
    Toast.showError({
      title: text('openLinkFailureTitle'),
      message: text('openLinkFailureMessage'),
    });
  });
}
