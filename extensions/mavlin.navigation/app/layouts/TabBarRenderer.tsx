import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';

let Registered: ComponentType<BottomTabBarProps> = BottomTabBar;

/** Lets an extension render the tab bar: more than the bar alone, when it likes. */
export const TabBarRenderer = {
  /** The last one counts. */
  registerRenderer(component: ComponentType<BottomTabBarProps>): void {
    Registered = component;
  },
  getRenderer: () => (props: BottomTabBarProps) => <Registered {...props} />,
  /** The standard bar, to be rendered within a registered one. */
  BottomTabBar,
};
