import { windowSize } from '@mavlin/device';
import {
  isPlain,
  NAVIGATION_BAR_HEIGHT,
  NAVIGATION_HEADER_HEIGHT,
  safeAreaInsets,
  variableResolver,
  type Style,
  type ThemeVariables,
} from '@mavlin/theme';
import { defaultThemeVariables } from '@mavlin/ui';
import type { ThemeResource } from 'mavlin.application';
import type { ThemeResolvers } from '../state';

export const TAB_BAR_ITEM_HEIGHT = 60;

const commonVariables = (): ThemeVariables => ({
  sizes: {
    navBarHeight: NAVIGATION_BAR_HEIGHT,
    navHeaderHeight: NAVIGATION_HEADER_HEIGHT,
    tabBarHeight: TAB_BAR_ITEM_HEIGHT + safeAreaInsets.bottom,
    tabBarItemHeight: TAB_BAR_ITEM_HEIGHT,
    window: windowSize,
  },
  ...defaultThemeVariables,
});

/**
 * The theme's variables over the common ones. Sizes are laid over key by key: no theme can do
 * without the window's.
 */
function variablesOf(theme: Pick<ThemeResource, 'settings'>): ThemeVariables {
  const own = (theme.settings?.['variables'] ?? {}) as ThemeVariables;
  const { sizes } = own;
  const common = commonVariables();
  return {
    ...common,
    ...own,
    sizes: { ...(common['sizes'] as object), ...(isPlain(sizes) && sizes) },
  };
}

/**
 * Works out the theme's style sheet. Its variables stay installed for what is read while rendering.
 */
export function resolveThemeStyle(
  theme: Pick<ThemeResource, 'canonicalName' | 'settings'>,
  themeResolvers: ThemeResolvers,
): Style {
  const { canonicalName } = theme;
  const resolveStyle: unknown = themeResolvers[canonicalName];
  if (!resolveStyle) {
    throw new Error(
      `Resolving "${canonicalName}" but couldn't be found in application.This usually happen when theme extension is not installed.`,
    );
  }

  if (typeof resolveStyle !== 'function') {
    throw new Error(`Theme "${canonicalName}" is not exporting a function.`);
  }

  variableResolver.setVariables(variablesOf(theme));

  return resolveStyle() as Style;
}

/** The kit as it is without a theme: what remains when none can be resolved. */
export function installCommonVariables(): void {
  variableResolver.setVariables(commonVariables());
}
