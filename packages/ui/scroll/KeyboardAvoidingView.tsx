import {
  KeyboardAvoidingView as ToolkitView,
  type KeyboardAvoidingViewProps as ToolkitProps,
} from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { toolkitStyle, type Kit } from '../toolkitStyle';
import { calculateKeyboardOffset } from './keyboardOffset';

export type KeyboardAvoidingViewProps = Styled<ToolkitProps>;

function PlainKeyboardAvoidingView({ style, ...props }: Kit<KeyboardAvoidingViewProps>) {
  return (
    <ToolkitView
      behavior="padding"
      keyboardVerticalOffset={calculateKeyboardOffset()}
      {...props}
      style={toolkitStyle(style)}
    />
  );
}

/** Keeps its content above the keyboard. */
export const KeyboardAvoidingView = connectStyle('mavlin.ui.KeyboardAvoidingView')(
  PlainKeyboardAvoidingView,
);
