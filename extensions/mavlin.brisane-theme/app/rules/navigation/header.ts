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

/** An animated value with the scroll offset of the screen, in points. */
export interface ScrollDriver {
  interpolate(config: {
    inputRange: readonly number[];
    outputRange: readonly (number | string)[];
    extrapolate?: 'clamp';
  }): unknown;
}

/** The width of a button with its padding. */
const BUTTON = 56;

/** The header with its variants, and the animations that follow the screen's scroll offset. */
export function headerRules(resolve: ScopedResolver): Style {
  const medium = resolve<number>('mediumGutter') ?? 16;
  // Both sides get the same width, which centres the title, unless a button has a long text.
  const side =
    Platform.OS === 'web'
      ? { flexGrow: 1, flexShrink: 0, flexBasis: 0, minWidth: 'max-content' }
      : // Phones have no "max-content": from a basis of 0 a text would break within a word.
        { flexBasis: 'auto', minWidth: medium + BUTTON };
  const background = resolve('navBarBackground');
  const border = resolve('navBarBorderColor');
  const titleColor = resolve('navBarText.color');
  const appear = (driver: ScrollDriver) =>
    driver.interpolate({ inputRange: [250, 300], outputRange: [0, 1], extrapolate: 'clamp' });
  // Begins with the same colour at an opacity of 0. "transparent" is a transparent black, from which
  // the colour would pass through grey.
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
        // Keeps a long title from covering the back button.
        maxWidth: responsiveWidth(375) - 2 * (medium + BUTTON),
      },
      // The background makes icons visible over a picture. On the header itself it can't be seen.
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
      // Darkens the picture behind the status bar. The gradient avoids a visible edge. Without a
      // status bar there is none.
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
