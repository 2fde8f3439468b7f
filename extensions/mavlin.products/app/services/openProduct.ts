import { openContentItem } from 'mavlin.cms';
import { ext } from '../ext';
import type { Product } from '../state';

/** The shortcut says whether the shop may know who is signed in. */
export const openProduct = (product: Product, shortcutId?: string): void => {
  openContentItem(ext('ProductDetails'), product, product.name, { shortcutId });
};
