import { LayoutAnimation } from 'react-native';

export type LayoutAnimationPreset = keyof typeof LayoutAnimation.Presets;

/** The next change of the layout is animated. */
export function animateNextLayout(preset: LayoutAnimationPreset = 'easeInEaseOut'): void {
  LayoutAnimation.configureNext(LayoutAnimation.Presets[preset]);
}
