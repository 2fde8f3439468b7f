import type { Ref } from 'react';
import {
  TouchableOpacity,
  type AccessibilityRole,
  type Role,
  type TouchableOpacityProps,
  type View,
} from 'react-native';
import { pressKeys } from './pressKeys';

export type TouchableProps = Omit<TouchableOpacityProps, 'role'> & {
  /** Android ends an app that names a role it does not know. */
  role?: Extract<Role, AccessibilityRole> | 'group';
};

/**
 * The toolkit's touchable, which on the phone forgets `role`. For the kit's own insides: no rule of
 * a screen reaches it.
 */
export const Touchable = ({ role = 'button', ...props }: TouchableProps & { ref?: Ref<View> }) => (
  <TouchableOpacity
    activeOpacity={0.6}
    {...pressKeys(role)}
    {...props}
    role={role}
    accessibilityRole={role === 'group' ? undefined : role}
  />
);
