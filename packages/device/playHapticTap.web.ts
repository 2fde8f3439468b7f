const DURATION_MS = 10;

export function playHapticTap(): void {
  (navigator as Partial<Navigator>).vibrate?.(DURATION_MS);
}
