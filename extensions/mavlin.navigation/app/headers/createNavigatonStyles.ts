import { applyVariants, mergeStyles, type Style } from '@mavlin/theme';
import type { ScrollDriver } from '@mavlin/ui';
import type { NavigationSettings } from '../state';
import { HeaderStyles, type HeaderStylesTable } from './HeaderStyles';
import type { HeaderOptions } from './types';

interface Sources { theme: Style; animationDriver: ScrollDriver; navBarSettings: Partial<NavigationSettings> }

/** Builds the header sets from the theme and makes them the current ones. */
export function createNavigatonStyles({ theme, navBarSettings }: Sources): Partial<HeaderStylesTable> | undefined {
  const rule = theme['mavlin.navigation.NavigationBar'] as Style | undefined;
  if (!rule) return undefined;
  const setOf = (variant?: string): HeaderOptions => {
    const { title, icon, container, leftContainer, rightContainer } = applyVariants(rule, variant ? [variant] : []) as Record<string, Style>;
    return {
      headerStyle: container,
      headerTitleStyle: navBarSettings.uppercaseTitle ? mergeStyles(title ?? {}, { textTransform: 'uppercase' }) : title,
      headerTintColor: icon,
      headerLeftContainerStyle: leftContainer,
      headerRightContainerStyle: rightContainer,
    };
  };
  return Object.assign(HeaderStyles, {
    default: setOf(),
    clear: { ...setOf('clear'), headerTransparent: true },
    clearWithButtonsBackground: { ...setOf('clear'), headerTransparent: true },
    noBorder: setOf('no-border'),
    featured: setOf('featured'),
    solidify: () => setOf(),
    boxing: () => setOf(),
    fade: () => setOf(),
    statusBarStyle: 'dark-content',
    topTabBar: theme['mavlin.navigation.TopTabBar'] as object,
  } satisfies HeaderStylesTable);
}
