import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';

/** Adds the prop `isFocused`: whether the screen is in front. */
export function withIsFocused<P extends { isFocused?: boolean }>(
  Screen: ComponentType<P>,
): ComponentType<Omit<P, 'isFocused'>> {
  const WithIsFocused = (props: Omit<P, 'isFocused'>) => (
    <Screen {...(props as P)} isFocused={useIsFocused()} />
  );
  return WithIsFocused;
}
