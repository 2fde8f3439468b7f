import { createScopedResolver, defineRules, type Style } from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.events');

export function rules(): Style {
  const details = {
    sectionHeader: { backgroundColor: resolve('mavlin.cms', 'sectionHeaderBackgroundColor') },
  };
  return defineRules({
    'mavlin.events.LargeEventDetailsScreen': details,
    'mavlin.events.MediumEventDetailsScreen': details,
  });
}
