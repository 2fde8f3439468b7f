export { createNavigatonStyles } from './createNavigatonStyles';
export { HeaderBackground } from './HeaderBackground';
export {
  HeaderBackButton,
  HeaderCloseButton,
  HeaderDrawerMenuButton,
  HeaderIconButton,
  HeaderShareButton,
  HeaderTextButton,
  type HeaderButtonProps,
} from './HeaderButtons';
export { composeNavigationStyles, HeaderStyles, type HeaderStylesTable } from './HeaderStyles';
export { HeaderTitle } from './HeaderTitle';
export { useHeaderTitle } from './useHeaderTitle';
export type { HeaderOptions, HeaderTint } from './types';
