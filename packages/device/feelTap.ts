import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

/** Lets a finger feel that something has been done. */
export function feelTap(): void {
  // Some devices can't, and nobody misses it.
  impactAsync(ImpactFeedbackStyle.Rigid).catch(() => {});
}
