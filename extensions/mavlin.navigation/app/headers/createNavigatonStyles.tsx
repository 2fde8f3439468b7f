import { applyVariants, isPlain, mergeStyles, type Rules, type Style } from '@mavlin/theme';
import type { ScrollDriver } from '@mavlin/ui';
import type { NavigationSettings } from '../state';
import { HeaderBackground } from './HeaderBackground';
import { HeaderStyles, type HeaderStylesTable } from './HeaderStyles';
import type { HeaderOptions } from './types';

type Settings = Partial<NavigationSettings>;

interface Sources {
  theme: Style;
  animationDriver: ScrollDriver;
  navBarSettings: Settings;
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

/** By so many points `solidifySoon` is ahead of `solidify`: it begins with the first one. */
const SOONER = 250;

const TRANSPARENT = { color: 'transparent' };
const merged = (under: Style = {}, over: Style = {}): Style => mergeStyles(under, over);

const statusBarStyleOf = ({ statusBar }: Parts): HeaderStylesTable['statusBarStyle'] => {
  const choice = (statusBar as Rules | undefined)?.['statusBarStyle'] as
    { dropdownValue?: string } | undefined;
  return choice?.dropdownValue === 'dark' ? 'dark-content' : 'light-content';
};

/** A picture on every header stands there in place of the title. */
const hidesTitle = ({
  backgroundImage,
  backgroundImageEnabledFirstScreen,
  showTitle,
}: Settings): boolean => !!backgroundImage && !showTitle && !backgroundImageEnabledFirstScreen;

const titleStyleOf = (title: Style | undefined, settings: Settings): Style =>
  merged(
    { ...(settings.uppercaseTitle && { textTransform: 'uppercase' }) },
    merged(title, hidesTitle(settings) ? TRANSPARENT : {}),
  );

const backgroundOf = (
  style: Style | undefined,
  settings: Settings,
): Pick<HeaderOptions, 'headerBackground'> => ({
  headerBackground: () => <HeaderBackground style={style} settings={settings} />,
});

/** A header as these parts of the theme's rule describe it. */
const headerOf = (
  { title, icon, container, leftContainer, rightContainer }: Parts,
  settings: Settings,
): HeaderOptions => ({
  headerStyle: container as HeaderOptions['headerStyle'],
  headerTitleStyle: titleStyleOf(title, settings) as HeaderOptions['headerTitleStyle'],
  headerTintColor: icon,
  headerLeftContainerStyle: leftContainer as HeaderOptions['headerLeftContainerStyle'],
  headerRightContainerStyle: rightContainer as HeaderOptions['headerRightContainerStyle'],
  ...backgroundOf(container, settings),
});

/** Builds the header sets from the theme and makes them the current ones. */
export function createNavigatonStyles({
  theme,
  animationDriver,
  navBarSettings: settings,
}: Sources): HeaderStylesTable | undefined {
  const rule = theme['mavlin.navigation.NavigationBar'];
  if (!isPlain(rule)) return undefined;

  const partsOf = (variant: string): Parts => applyVariants(rule, [variant]) as Parts;

  const animated = (name: string, driver = animationDriver): Parts => {
    const animation = rule[`${name}Animation`] as Animation | undefined;
    return animation?.(driver, hidesTitle(settings)) ?? {};
  };

  const plain = applyVariants(rule, []) as Parts;
  const clear = {
    ...headerOf(partsOf('clear'), settings),
    headerTransparent: true,
    headerBackground: undefined,
  };

  const solidify = (driver?: ScrollDriver): HeaderOptions => {
    const { title, container } = animated('solidify', driver);
    return {
      ...headerOf({ ...plain, title: merged(plain.title, title) }, settings),
      ...backgroundOf(container, settings),
    };
  };

  const solidifySoon = () =>
    solidify(
      animationDriver.interpolate({ inputRange: [0, 1], outputRange: [SOONER, SOONER + 1] }),
    );

  const boxing = (): HeaderOptions => {
    const { title, container } = animated('boxing');
    return headerOf(
      {
        ...plain,
        title: merged(plain.title, title),
        container: merged(plain.container, container),
      },
      settings,
    );
  };

  const fade = (): HeaderOptions => ({
    ...solidify(),
    ...backgroundOf(merged(animated('solidify').container, animated('fade').container), settings),
  });

  return Object.assign(HeaderStyles, {
    default: headerOf(plain, settings),
    clear,
    clearWithButtonsBackground: {
      ...clear,
      headerTintColor: merged(clear.headerTintColor, plain.buttonsOnTransparentHeader),
    },
    noBorder: headerOf(partsOf('no-border'), settings),
    featured: headerOf(partsOf('featured'), settings),
    statusBarStyle: statusBarStyleOf(plain),
    solidify: () => solidify(),
    solidifySoon,
    boxing,
    fade,
    topTabBar: (theme['mavlin.navigation.TopTabBar'] ?? {}) as object,
  } satisfies HeaderStylesTable);
}
