import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabBarRenderer } from 'mavlin.navigation';
import { AudioBannerRenderer } from './AudioBannerRenderer';

/** The bottom tabs, with the bar of the player above them. */
export const TabBar = (props: BottomTabBarProps) => (
  <>
    <AudioBannerRenderer />
    <TabBarRenderer.BottomTabBar {...props} />
  </>
);
