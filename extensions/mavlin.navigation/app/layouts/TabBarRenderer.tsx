import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';

let Registered: ComponentType<BottomTabBarProps> = BottomTabBar;

/** Lets an extension render the tab bar, such as with a player above it. */
export const TabBarRenderer = {
  /** Replaces a renderer that was registered before. */
  registerRenderer(component: ComponentType<BottomTabBarProps>): void {
    Registered = component;
  },
  getRenderer: () => (props: BottomTabBarProps) => <Registered {...props} />,
  /** The standard tab bar, for use in a registered renderer. */
  BottomTabBar,
};
