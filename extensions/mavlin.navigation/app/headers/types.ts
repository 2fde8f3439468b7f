import type { StackNavigationOptions } from '@react-navigation/stack';
import type { Style } from '@mavlin/theme';

/** The style of header buttons: `color` is that of the icon, `container` the style around it. */
export type HeaderTint = Style & { container?: Style };

/** React Navigation's screen options, save that the tint is a style and not a colour. */
export type HeaderOptions = Omit<StackNavigationOptions, 'headerTintColor'> & {
  headerTintColor?: HeaderTint;
};
