import { applyVariants, isPlain, mergeStyles, type Style } from '@mavlin/theme';
import type { ScrollDriver } from '@mavlin/ui';
import type { NavigationSettings } from '../state';
import { HeaderBackground } from './HeaderBackground';
import { HeaderStyles, type HeaderStylesTable } from './HeaderStyles';
import type { HeaderOptions } from './types';

interface Sources {
  theme: Style;
  animationDriver: ScrollDriver;
  navBarSettings: Partial<NavigationSettings>;
}

type Parts = Readonly<
  Partial<
    Record<
      | 'title'
      | 'icon'
      | 'container'
      | 'leftContainer'
      | 'rightContainer'
      | 'buttonsOnTransparentHeader'
      | 'statusBar',
      Style
    >
  >
>;

type Animation = (driver: ScrollDriver, hideTitle?: boolean) => Parts;

const TRANSPARENT = { color: 'transparent' };
const merged = (under: Style = {}, over: Style = {}): Style => mergeStyles(under, over);

const statusBarStyleOf = ({ statusBar }: Parts): HeaderStylesTable['statusBarStyle'] => {
  const choice = statusBar?.['statusBarStyle'] as { dropdownValue?: string } | undefined;
  return choice?.dropdownValue === 'dark' ? 'dark-content' : 'light-content';
};

/** Builds the header sets from the theme and makes them the current ones. */
export function createNavigatonStyles({
  theme,
  animationDriver,
  navBarSettings,
}: Sources): HeaderStylesTable | undefined {
  const rule = theme['mavlin.navigation.NavigationBar'];
  if (!isPlain(rule)) return undefined;
  const { backgroundImage, backgroundImageEnabledFirstScreen, showTitle, uppercaseTitle } =
    navBarSettings;
  // A picture on every header stands there in place of the title.
  const isTitleHidden = !!backgroundImage && !showTitle && !backgroundImageEnabledFirstScreen;

  const partsOf = (variant?: string): Parts =>
    applyVariants(rule, variant ? [variant] : []) as Parts;
  const animated = (name: string): Parts =>
    (rule[`${name}Animation`] as Animation | undefined)?.(animationDriver, isTitleHidden) ?? {};

  const background = (style?: Style): Pick<HeaderOptions, 'headerBackground'> => ({
    headerBackground: () => <HeaderBackground style={style} settings={navBarSettings} />,
  });

  const titleStyle = (title?: Style): HeaderOptions['headerTitleStyle'] =>
    merged(
      { ...(uppercaseTitle && { textTransform: 'uppercase' }) },
      merged(title, isTitleHidden ? TRANSPARENT : {}),
    ) as HeaderOptions['headerTitleStyle'];

  const setOf = ({
    title,
    icon,
    container,
    leftContainer,
    rightContainer,
  }: Parts): HeaderOptions => ({
    headerStyle: container as HeaderOptions['headerStyle'],
    headerTitleStyle: titleStyle(title),
    headerTintColor: icon,
    headerLeftContainerStyle: leftContainer as HeaderOptions['headerLeftContainerStyle'],
    headerRightContainerStyle: rightContainer as HeaderOptions['headerRightContainerStyle'],
    ...background(container),
  });

  const plain = partsOf();
  const clear = {
    ...setOf(partsOf('clear')),
    headerTransparent: true,
    headerBackground: undefined,
  };

  const solidify = (): HeaderOptions => {
    const { title, container } = animated('solidify');
    return { ...setOf({ ...plain, title: merged(plain.title, title) }), ...background(container) };
  };

  return Object.assign(HeaderStyles, {
    default: setOf(plain),
    clear,
    clearWithButtonsBackground: {
      ...clear,
      headerTintColor: merged(clear.headerTintColor, plain.buttonsOnTransparentHeader),
    },
    noBorder: setOf(partsOf('no-border')),
    featured: setOf(partsOf('featured')),
    statusBarStyle: statusBarStyleOf(plain),
    solidify,
    boxing: () => {
      const { title, container } = animated('boxing');
      return setOf({
        ...plain,
        title: merged(plain.title, title),
        container: merged(plain.container, container),
      });
    },
    fade: () => ({
      ...solidify(),
      ...background(merged(animated('solidify').container, animated('fade').container)),
    }),
    topTabBar: (theme['mavlin.navigation.TopTabBar'] ?? {}) as object,
  } satisfies HeaderStylesTable);
}
