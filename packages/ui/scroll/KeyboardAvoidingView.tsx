import {
  KeyboardAvoidingView as RNKeyboardAvoidingView,
  type KeyboardAvoidingViewProps as RNKeyboardAvoidingViewProps,
} from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { nativeStyle, type KitProps } from '../nativeStyle';
import { calculateKeyboardOffset } from './keyboardOffset';

export type KeyboardAvoidingViewProps = Styled<RNKeyboardAvoidingViewProps>;

function PlainKeyboardAvoidingView({ style, ...props }: KitProps<KeyboardAvoidingViewProps>) {
  return (
    <RNKeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={calculateKeyboardOffset()}
      {...props}
      style={nativeStyle(style)}
    />
  );
}

/** Keeps its content above the keyboard. */
export const KeyboardAvoidingView = connectStyle('mavlin.ui.KeyboardAvoidingView')(
  PlainKeyboardAvoidingView,
);
