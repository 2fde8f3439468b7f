import { Platform } from 'react-native';
import { isIos } from '@mavlin/core';
import { createScopedResolver, defineRules, type Style } from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.deals');

/**
 * Makes the title shorter on a narrow phone, where it would otherwise lie under the two buttons
 * beside it. In the browser the header does that itself.
 */
const titleContainer = {
  flexShrink: 1,
  marginHorizontal: 0,
  paddingLeft: 20,
  paddingRight: isIos ? 50 : 40,
};
const list = Platform.OS === 'web' ? {} : { titleContainer };

export const rules = (): Style =>
  defineRules({
    'mavlin.deals.DealsListScreen': list,
    'mavlin.deals.DealsGridScreen': list,
    'mavlin.deals.DiscountBadge': {
      'mavlin.ui.Overlay': {
        backgroundColor: resolve('buttonBackgroundColor'),
        'mavlin.ui.Title': { color: resolve('buttonText.color') },
      },
    },
  });
