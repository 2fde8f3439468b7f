import type { AccessibilityProps, AccessibilityRole } from 'react-native';

interface BrowserNames extends Omit<AccessibilityProps, 'role'> {
  role?: AccessibilityRole | 'group';
  'aria-pressed'?: boolean;
  'aria-current'?: boolean;
}

/**
 * Translates ARIA props into React Native's accessibility props. Screens use only the former, but
 * on phones React Native's controls don't understand all of them.
 */
export const toNativeAccessibility = ({
  role,
  accessibilityLabel,
  'aria-label': label = accessibilityLabel,
  'aria-valuetext': text,
  'aria-busy': busy,
  'aria-checked': checked,
  'aria-disabled': disabled,
  'aria-expanded': expanded,
  'aria-pressed': isPressed,
  'aria-current': isCurrent,
  'aria-selected': selected = isPressed ?? isCurrent,
}: BrowserNames): AccessibilityProps => ({
  accessibilityRole: role === 'group' ? undefined : role,
  accessibilityLabel: label,
  accessibilityState: { busy, checked, disabled, expanded, selected },
  accessibilityValue: { text },
});
