import type { Style } from '@mavlin/theme';
import { ShareButton } from '@mavlin/ui';
import { composeNavigationStyles } from 'mavlin.navigation';
import type { Article } from '../state';

/** The header over an article. A clear one lies on its picture until that has scrolled away. */
export function articleHeader(
  { title = '', link = '', image }: Article,
  isClear: boolean,
): Readonly<Record<string, unknown>> {
  const headerRight = ({ tintColor }: { tintColor?: Style }) => (
    <ShareButton styleName="clear" title={title} url={link} iconProps={{ style: tintColor }} />
  );
  return {
    ...(isClear && composeNavigationStyles(image?.url ? ['clear', 'solidify'] : ['boxing'])),
    title,
    ...((!isClear || link) && { headerRight }),
  };
}
