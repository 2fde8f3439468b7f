import { Platform } from 'react-native';
import { changeColorAlpha, HOME_INDICATOR_PADDING, responsiveWidth, type ScopedResolver, type Style } from '@mavlin/theme';
import { textFont } from '../textFont';

/** Tab bar, drawer and top tabs. */
export function mainNavigationRules(resolve: ScopedResolver): Style {
  const small = resolve<number>('smallGutter') ?? 8, medium = resolve<number>('mediumGutter') ?? 16, large = resolve<number>('largeGutter') ?? 24;
  const iconColor = resolve('mainNavItemIconColor') || resolve('mainNavItemColor');
  const textColor = resolve('mainNavItemTextColor') || resolve('mainNavItemColor');
  const selectedIconColor = resolve('mainNavSelectedItemIconColor') || resolve('mainNavSelectedItemColor');
  const selectedTextColor = resolve('mainNavSelectedItemTextColor') || resolve('mainNavSelectedItemColor');
  const background = resolve('mainNavBackground'), selectedBorder = resolve('mainNavSelectedItemBorderColor');
  const icon = { height: 24, padding: 12, width: undefined, flex: 0, resizeMode: 'contain' };
  const feedback = (alpha: number): Style => ({
    touchableOpacity: { activeOpacity: 0.5 },
    touchableNativeFeedback: { background: Platform.OS === 'android' && { color: changeColorAlpha(iconColor, alpha) } },
  });

  return {
    mainNavigation: {
      item: { backgroundColor: resolve('mainNavItemBackground') },
      icon: { tintColor: iconColor },
      text: { color: textColor },
      '.selected': {
        item: { backgroundColor: resolve('mainNavSelectedItemBackground') },
        icon: { tintColor: selectedIconColor },
        text: { color: selectedTextColor },
      },
    },
    'mavlin.navigation.TopTabBar': {
      tabBarIndicatorStyle: { backgroundColor: selectedBorder },
      tabBarItemStyle: { width: 'auto', padding: 0, paddingHorizontal: responsiveWidth(small) },
      tabBarActiveTintColor: selectedTextColor,
      tabBarInactiveTintColor: textColor,
      tabBarGap: responsiveWidth(medium),
      tabBarLabelStyle: textFont(resolve, 'tabbarItemText'),
    },
    'mavlin.navigation.TabBar': {
      activeTintColor: selectedIconColor,
      inactiveTintColor: iconColor,
      activeBackgroundColor: resolve('mainNavSelectedItemBackground'),
      inactiveBackgroundColor: resolve('mainNavItemBackground'),
      // Its items leave the room for the phone's own line.
      container: { borderTopWidth: 1, borderTopColor: resolve('mainNavBorderColor'), backgroundColor: background, minHeight: resolve('sizes.tabBarHeight'), paddingBottom: 0 },
    },
    'mavlin.navigation.TabBarItem': {
      INCLUDE: ['mainNavigation'],
      item: {
        height: resolve('sizes.tabBarItemHeight'), marginBottom: HOME_INDICATOR_PADDING, flexDirection: 'column', alignItems: 'center', justifyContent: 'space-between',
        borderWidth: 0, borderRadius: 0, borderColor: 'transparent', paddingHorizontal: 1, ...feedback(0.3),
      },
      icon,
      text: { flex: -1, margin: 0, ...textFont(resolve, 'tabbarItemText') },
      '.icon-and-text': { icon: { marginTop: 8 }, text: { marginBottom: 8, fontSize: resolve('tabbarItemText.fontSize') } },
      '.icon-only': { item: { justifyContent: 'center' } },
      '.text-only': { text: { fontSize: resolve('tabbarItemText.fontSize') }, item: { justifyContent: 'center' } },
      '.selected': {
        // Away from the system's own line at the bottom.
        item: { borderColor: selectedBorder, borderTopWidth: HOME_INDICATOR_PADDING ? 2 : 0, borderBottomWidth: HOME_INDICATOR_PADDING ? 0 : 2 },
      },
    },
    'mavlin.navigation.DrawerScrollContainer': { container: { backgroundColor: background } },
    'mavlin.navigation.Drawer': { menu: { backgroundColor: background, width: 0.8 * (resolve<number>('sizes.window.width') ?? 375) } },
    'mavlin.navigation.DrawerItem': {
      INCLUDE: ['mainNavigation'],
      item: {
        height: 64, marginBottom: medium, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', alignSelf: 'stretch',
        padding: 0, paddingLeft: large, paddingRight: 2 * small, borderWidth: 0, borderRadius: 0, ...feedback(0.2),
      },
      icon: { ...icon, marginRight: large },
      text: { margin: 0, ...textFont(resolve, 'drawerItemText'), fontSize: resolve('drawerItemText.fontSize') },
    },
  };
}
