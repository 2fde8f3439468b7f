const SHORT = 10;

export function feelTap(): void {
  (navigator as Partial<Navigator>).vibrate?.(SHORT);
}
