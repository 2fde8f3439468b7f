import { Platform, StyleSheet } from 'react-native';
import {
  calculateLineHeight,
  changeColorAlpha,
  defineRules,
  NAVIGATION_HEADER_HEIGHT,
  responsiveWidth,
  safeAreaInsets,
  type ScopedResolver,
  type Style,
} from '@mavlin/theme';
import { textFont } from '../textFont';

/** Follows how far the screen's content is scrolled, in points. */
export interface ScrollDriver {
  interpolate(config: {
    inputRange: readonly number[];
    outputRange: readonly (number | string)[];
    extrapolate?: 'clamp';
  }): unknown;
}

/** An icon with the room around it that a finger needs. */
const BUTTON = 56;

/**
 * The header with its variants, and the functions by which it changes while the content scrolls.
 */
export function headerRules(resolve: ScopedResolver): Style {
  const medium = resolve<number>('mediumGutter') ?? 16;
  // The title stands in the middle, as long as a long word on a button leaves it the room.
  const side =
    Platform.OS === 'web'
      ? { flexGrow: 1, flexShrink: 0, flexBasis: 0, minWidth: 'max-content' }
      : {};
  const background = resolve('navBarBackground');
  const border = resolve('navBarBorderColor');
  const titleColor = resolve('navBarText.color');
  const appear = (driver: ScrollDriver) =>
    driver.interpolate({ inputRange: [250, 300], outputRange: [0, 1], extrapolate: 'clamp' });
  // From the colour itself: plain "transparent" is black, and the way from there leads through
  // grey.
  const tint = (driver: ScrollDriver, to = 'transparent', inputRange = [250, 300]) =>
    driver.interpolate({
      inputRange,
      outputRange: [changeColorAlpha(to, 0), to],
      extrapolate: 'clamp',
    });

  return defineRules({
    'mavlin.navigation.NavigationBar': {
      title: {
        lineHeight: calculateLineHeight(resolve<number>('navBarText.fontSize') ?? 16),
        ...resolve<Style>('navBarText'),
        ...textFont(resolve, 'navBarText'),
        // A long title must not lie over the way back.
        maxWidth: responsiveWidth(375) - 2 * (medium + BUTTON),
      },
      // Over a picture an icon stands on a breath of the bar's colour; on the bar itself that can't
      // be seen.
      icon: {
        color: resolve('navBarIconsColor'),
        backgroundColor: changeColorAlpha(background, 0.7),
        padding: 6,
        borderRadius: 18,
      },
      statusBar: { statusBarStyle: resolve('statusBarStyle') },
      container: {
        height: NAVIGATION_HEADER_HEIGHT + safeAreaInsets.top,
        backgroundColor: background,
        borderBottomColor: border,
        borderBottomWidth: StyleSheet.hairlineWidth,
      },
      leftContainer: { ...side, paddingLeft: medium },
      rightContainer: { ...side, paddingRight: medium },
      buttonsOnTransparentHeader: {
        backgroundColor: 'transparent',
        container: {
          backgroundColor: changeColorAlpha(resolve('paperColor'), 0.5),
          borderRadius: 50,
          padding: resolve('smallGutter'),
        },
      },
      '.clear': { container: { backgroundColor: 'transparent', borderBottomColor: 'transparent' } },
      '.featured': {
        title: { color: resolve('featuredNavBarTitleColor') },
        icon: { color: resolve('featuredNavBarIconsColor'), backgroundColor: 'transparent' },
        container: {
          backgroundColor: resolve('featuredColor'),
          borderBottomWidth: 0,
          shadowOpacity: 0,
        },
      },
      '.no-border': { container: { borderBottomWidth: 0, shadowOpacity: 0 } },

      boxingAnimation: (driver: ScrollDriver) => ({
        container: { borderBottomColor: tint(driver, border, [0, 45]), borderBottomWidth: 1 },
        title: { opacity: appear(driver) },
      }),
      solidifyAnimation: (driver: ScrollDriver, hideTitle = false) => ({
        title: { color: tint(driver, hideTitle ? 'transparent' : titleColor) },
        container: {
          backgroundColor: tint(driver, background),
          borderBottomColor: tint(driver, border),
          borderBottomWidth: StyleSheet.hairlineWidth,
          opacity: appear(driver),
        },
      }),
      // A ground for the phone's clock: darkest at the edge, or it would lie over the picture as a
      // band. Without a clock there is none.
      fadeAnimation: (driver: ScrollDriver) => ({
        container:
          safeAreaInsets.top === 0
            ? {}
            : {
                gradient: {
                  colors: ['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.4)', 'transparent'],
                  locations: [0, 0.25, 1],
                  opacity: driver.interpolate({ inputRange: [250, 300], outputRange: [1, 0] }),
                },
              },
      }),
    },
  });
}
