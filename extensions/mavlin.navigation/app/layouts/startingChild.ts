import type { Shortcut } from 'mavlin.application';

interface LayoutSettings { startingScreen?: string }

/** The child on which a shortcut opens: the configured one, else the first that has a screen. */
export function findStartingChild({ screens: [slot] }: Shortcut, visible: readonly Shortcut[]): Shortcut | undefined {
  const { startingScreen } = (slot?.settings ?? {}) as LayoutSettings;
  const withScreens = visible.filter(({ screens }) => screens.length > 0);
  return withScreens.find(({ id }) => id === startingScreen) ?? withScreens[0];
}
