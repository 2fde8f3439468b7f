import { Children, isValidElement, type ReactNode } from 'react';
import { connectStyle, type Styled } from '@mavlin/theme';
import { Icon } from './icon/Icon';
import type { TouchableProps } from './platformPairs';
import { Touchable } from './Touchable';
import { nativeStyle, type KitProps } from './nativeStyle';

export type ButtonProps = Styled<TouchableProps>;

const withState = (names: string[], { disabled }: ButtonProps) =>
  disabled ? [...names, 'disabled'] : names;

/**
 * The fallback label of a button that holds nothing but an icon. A label in the user's language is
 * better.
 */
function nameOfOnlyIcon(children: ReactNode): string | undefined {
  const [only, more] = Children.toArray(children);
  return !more && isValidElement<{ name: string }>(only) && only.type === Icon
    ? only.props.name.replace(/-/g, ' ')
    : undefined;
}

function PlainButton({ style, ...props }: KitProps<ButtonProps>) {
  return (
    <Touchable aria-label={nameOfOnlyIcon(props.children)} {...props} style={nativeStyle(style)} />
  );
}

export const Button = connectStyle<ButtonProps>('mavlin.ui.Button', {}, withState)(PlainButton);
