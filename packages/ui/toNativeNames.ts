import type { AccessibilityProps, AccessibilityRole } from 'react-native';

interface BrowserNames extends Omit<AccessibilityProps, 'role'> {
  role?: AccessibilityRole | 'group';
  'aria-pressed'?: boolean;
  'aria-current'?: boolean;
}

/**
 * Screens say in the browser's words what is read aloud. Plain React Native views and texts know
 * most of them on phones, too; controls miss some or all, and get the phone's own names here.
 */
export const toNativeNames = ({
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
