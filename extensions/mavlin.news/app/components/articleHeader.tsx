import {
  composeNavigationStyles,
  HeaderShareButton,
  type HeaderButtonProps,
} from 'mavlin.navigation';
import type { Article } from '../state';

/** The header over an article. A clear one lies on its picture until that has scrolled away. */
export function articleHeader(
  { title = '', link = '', image }: Article,
  isClear: boolean,
): Readonly<Record<string, unknown>> {
  const headerRight = ({ tintColor }: HeaderButtonProps) => (
    <HeaderShareButton title={title} url={link} tintColor={tintColor} />
  );
  return {
    ...(isClear && composeNavigationStyles(image?.url ? ['clear', 'solidify'] : ['boxing'])),
    title,
    ...((!isClear || link) && { headerRight }),
  };
}
