import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle as Look,
  AppleAuthenticationButtonType as Kind,
} from 'expo-apple-authentication';
import type { AppleButtonProps } from './types';

/** Apple requires its own button. Its text is in the phone's language. */
export const AppleButton = ({ isDark, onPress, style }: AppleButtonProps) => (
  <AppleAuthenticationButton
    buttonType={Kind.SIGN_IN}
    buttonStyle={isDark ? Look.BLACK : Look.WHITE_OUTLINE}
    onPress={onPress}
    style={style}
  />
);
