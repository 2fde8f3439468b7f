import { LayoutAnimation } from 'react-native';

export type LayoutAnimationPreset = keyof typeof LayoutAnimation.Presets;

/** Animates the next change of the layout. */
export function animateNextLayout(preset: LayoutAnimationPreset = 'easeInEaseOut'): void {
  LayoutAnimation.configureNext(LayoutAnimation.Presets[preset]);
}
