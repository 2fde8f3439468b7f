import type { Ref } from 'react';
import { TouchableOpacity, type AccessibilityRole, type TouchableOpacityProps, type View } from 'react-native';
import { pressKeys } from './pressKeys';

/** The toolkit's touchable, which on the phone forgets `role`. For the kit's own insides: no rule of a screen reaches it. */
export const Touchable = ({ role = 'button', ...props }: TouchableOpacityProps & { ref?: Ref<View> }) => (
  <TouchableOpacity activeOpacity={0.6} {...pressKeys(role)} {...props} accessibilityRole={role as AccessibilityRole} />
);
