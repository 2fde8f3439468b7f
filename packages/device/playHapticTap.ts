import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

/** Gives haptic feedback: a short vibration that confirms a press. */
export function playHapticTap(): void {
  // Some devices can't vibrate.
  impactAsync(ImpactFeedbackStyle.Rigid).catch(() => {});
}
