import type { StackNavigationOptions } from '@react-navigation/stack';
import type { Style } from '@mavlin/theme';

/** How header buttons look: `color` tints them, `container` stands around them. */
export type HeaderTint = Style & { container?: Style };

/** Header options of a screen. The tint is a style here, not only a colour. */
export type HeaderOptions = Omit<StackNavigationOptions, 'headerTintColor'> & {
  headerTintColor?: HeaderTint;
};
