export { createNavigatonStyles } from './createNavigatonStyles';
export { HeaderBackground } from './HeaderBackground';
export { HeaderBackButton, HeaderCloseButton, HeaderDrawerMenuButton, HeaderIconButton, HeaderTextButton } from './HeaderButtons';
export { composeNavigationStyles, HeaderStyles } from './HeaderStyles';
export { HeaderTitle } from './HeaderTitle';
export type { HeaderOptions, HeaderTint } from './types';
