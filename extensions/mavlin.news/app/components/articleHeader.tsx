import {
  composeNavigationStyles,
  HeaderShareButton,
  type HeaderButtonProps,
} from 'mavlin.navigation';
import type { Article } from '../state';

/**
 * The header options for an article. A clear header is transparent until the image has been
 * scrolled away.
 */
export function articleHeader(
  { title = '', link = '', image }: Article,
  isClear: boolean,
): Readonly<Record<string, unknown>> {
  const headerRight = ({ tintColor }: HeaderButtonProps) => (
    <HeaderShareButton title={title} url={link} tintColor={tintColor} />
  );
  const clearStyles = image?.url ? ['clear', 'solidify'] : ['boxing'];
  const hasShareButton = !isClear || link;

  return {
    ...(isClear && composeNavigationStyles(clearStyles)),
    title,
    ...(hasShareButton && { headerRight }),
  };
}
