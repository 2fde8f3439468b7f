import { isAndroid, isIos } from '@mavlin/core';
import { createScopedResolver, type Style } from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.deals');

/** Keeps the title clear of the two buttons beside it. The browser's header does so by itself. */
const titleContainer = { paddingLeft: 20, paddingRight: isIos ? 50 : 40 };
const list = isAndroid || isIos ? { titleContainer } : {};

export const rules = (): Style => ({
  'mavlin.deals.DealsListScreen': list,
  'mavlin.deals.DealsGridScreen': list,
  'mavlin.deals.DiscountBadge': {
    'mavlin.ui.Overlay': {
      backgroundColor: resolve('buttonBackgroundColor'),
      'mavlin.ui.Title': { color: resolve('buttonText.color') },
    },
  },
});
