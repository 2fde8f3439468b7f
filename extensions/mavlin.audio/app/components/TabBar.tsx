import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabBarRenderer } from 'mavlin.navigation';
import { AudioBannerRenderer } from './AudioBannerRenderer';

/** The tabs with what plays above them. */
export const TabBar = (props: BottomTabBarProps) => (
  <>
    <AudioBannerRenderer />
    <TabBarRenderer.BottomTabBar {...props} />
  </>
);
