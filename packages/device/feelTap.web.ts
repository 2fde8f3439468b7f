const DURATION_MS = 10;

export function feelTap(): void {
  (navigator as Partial<Navigator>).vibrate?.(DURATION_MS);
}
