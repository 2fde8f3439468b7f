import type { ScreenSettings, ShortcutSettings as Settings } from '@mavlin/core';
import { appInfo } from '@mavlin/device';
import { settings as buildSettings } from '@mavlin/settings';
import type { Reference, Resource } from '@mavlin/vorsa-io';
import type { ShortcutScreen as AnyScreen } from 'mavlin.application';

type ShortcutScreen = Omit<AnyScreen, 'settings'> & { readonly settings?: ScreenSettings };

/** A shortcut with its children in place; `flattenShortcuts` makes the document's list of it. */
export interface ShortcutNode {
  readonly resource: Resource;
  readonly children: readonly ShortcutNode[];
}

interface ShortcutAttributes {
  canonicalName: string;
  title: string;
  icon?: string;
  /** The slot that opens from outside. */
  screen?: string;
  screens: readonly ShortcutScreen[];
  /** What it does in place of opening a screen. */
  action?: string;
  settings?: Settings;
  capabilities?: readonly string[];
}

/** An entry that a build without its setting leaves out. */
type OptionalNode = ShortcutNode | undefined;

/** The entry, which is made of the setting, if the build was given that. */
export function onlyWith(
  setting: keyof typeof buildSettings,
  makeNode: (value: string) => OptionalNode,
): OptionalNode {
  const value = buildSettings[setting];
  return value ? makeNode(String(value)) : undefined;
}

export const referTo = ({ type, id }: Reference): Reference => ({ type, id });

function shortcut(
  id: string,
  attributes: ShortcutAttributes,
  possibleChildren: readonly OptionalNode[] = [],
): ShortcutNode {
  const children = possibleChildren.filter((child) => child !== undefined);

  return {
    children,
    resource: {
      type: 'mavlin.core.shortcuts',
      id,
      attributes: { action: null, settings: {}, capabilities: [], ...attributes },
      relationships: { children: { data: children.map((child) => referTo(child.resource)) } },
    },
  };
}

export const flattenShortcuts = ({ resource, children }: ShortcutNode): Resource[] => [
  resource,
  ...children.flatMap(flattenShortcuts),
];

const TAB_BAR = 'mavlin.navigation.TabBar';

/** The root of the menu. Its first screen is the main layout; the app starts on the first tab. */
export function tabBar(id: string, tabs: readonly OptionalNode[]): ShortcutNode {
  const startingScreen = tabs.find((tab) => tab)?.resource.id;

  return shortcut(
    id,
    {
      canonicalName: TAB_BAR,
      title: appInfo.name,
      screens: [
        {
          canonicalType: TAB_BAR,
          canonicalName: TAB_BAR,
          settings: { startingScreen, showText: true, showIcon: true },
        },
      ],
    },
    tabs,
  );
}

const category = (id: string): Reference => ({ type: 'mavlin.core.categories', id });

const iconGrid = {
  scrolling: 'continuous',
  gridAlignment: 'bottomCenter',
  cols: 3,
  rows: 3,
  backgroundImage: '',
  showText: true,
  showIcon: true,
  iconSize: 'medium',
  marginSize: 'comfortable',
};

const list = {
  backgroundImage: '',
  inItemAlignment: 'left',
  listAlignment: 'top',
  topOffset: 0,
  showText: true,
  showIcon: false,
};

interface Page {
  title: string;
  categoryId: string;
  icon?: string;
  own?: Partial<ShortcutScreen>;
  settings?: Settings;
}

/** A page: picture, text and, below them, the children in a list. */
export const page = (
  id: string,
  { title, categoryId, icon = 'folder.png', own, settings }: Page,
  children: readonly OptionalNode[] = [],
): ShortcutNode =>
  shortcut(
    id,
    {
      canonicalName: 'mavlin.page.openPage',
      title,
      icon: `theme://${icon}`,
      screen: 'mavlin.page.ClearNavbarLargePageScreen',
      screens: [
        {
          canonicalType: 'mavlin.page.ClearNavbarLargePageScreen',
          canonicalName: own?.canonicalName ?? 'mavlin.page.SolidNavbarMediumPageScreen',
          settings: {
            navigationBarStyle: 'solid',
            imageSize: 'large',
            ...own?.settings,
            iconGrid,
            list,
          },
        },
      ],
      settings: {
        parentCategory: category(categoryId),
        navigationLayoutType: 'list',
        visibleCategories: [],
        ...settings,
      },
      capabilities: ['mavlin.cms.search', 'mavlin.cms.import-csv'],
    },
    children,
  );

const articleDetails: ShortcutScreen = {
  canonicalType: 'mavlin.news.ArticleDetailsScreen',
  canonicalName: 'orvik.nuvelle.ArticleDetailsWithNoDateAndShareAppButton',
  settings: { navigationBarStyle: 'clear' },
};

/** Looks for articles in all categories. */
export function articleSearch(id: string, title: string): ShortcutNode {
  const screen = 'mavlin.news.ArticlesSearchScreen';
  return shortcut(id, {
    canonicalName: screen,
    title,
    icon: 'theme://search.png',
    screen,
    screens: [
      {
        canonicalType: screen,
        canonicalName: screen,
        settings: { listType: 'compact-list', hideModificationTimestamp: true },
      },
      articleDetails,
    ],
  });
}

/** The articles of one category, by default in a compact list. */
export const news = (
  id: string,
  title: string,
  categoryId: string,
  articles?: Partial<ShortcutScreen>,
  settings?: Settings,
): ShortcutNode =>
  shortcut(id, {
    canonicalName: 'mavlin.news.news-shortcut',
    title,
    icon: 'theme://news.png',
    screen: 'mavlin.news.ArticlesScreen',
    screens: [
      {
        canonicalType: 'mavlin.news.ArticlesScreen',
        canonicalName: articles?.canonicalName ?? 'mavlin.news.CompactListArticlesScreen',
        settings: {
          listType: 'compact-list',
          hasFeaturedItem: false,
          categoryPickerType: 'dropdown',
          hideModificationTimestamp: true,
          ...articles?.settings,
        },
      },
      articleDetails,
    ],
    settings: {
      parentCategory: category(categoryId),
      sortField: 'manual',
      sortOrder: 'ascending',
      visibleCategories: [],
      mavlinSocial: { likeEnabled: false },
      ...settings,
    },
    capabilities: [
      'mavlin.cms.search',
      'mavlin.cms.import-csv',
      'mavlin.cms.import-rss',
      'mavlin.social.like',
    ],
  });

/** As the editors have arranged it. */
export const manualOrder = { sortField: 'manual', sortOrder: 'ascending' };

/** A screen of another name than its slot, or with settings. */
type OwnScreen = Pick<ShortcutScreen, 'canonicalType'> & Partial<ShortcutScreen>;

/** What one category holds, in a screen for the list and others that it opens. */
export function content(
  id: string,
  title: string,
  icon: string,
  categoryId: string,
  given: readonly (string | OwnScreen)[],
  settings: Settings = manualOrder,
): ShortcutNode {
  const screens = given.map((screen) => {
    const { canonicalType, ...own } =
      typeof screen === 'string' ? { canonicalType: screen } : screen;
    return { canonicalType, canonicalName: canonicalType, settings: {}, ...own };
  });

  return shortcut(id, {
    canonicalName: screens[0]!.canonicalType,
    title,
    icon: `theme://${icon}`,
    screen: screens[0]!.canonicalType,
    screens,
    settings: { parentCategory: category(categoryId), visibleCategories: [], ...settings },
    capabilities: ['mavlin.cms.export', 'mavlin.cms.import-csv', 'mavlin.cms.search'],
  });
}

/**
 * What somebody else publishes at the address in a setting; the last screen shows one item of it.
 */
export const feed = (
  id: string,
  title: string,
  icon: string,
  setting: keyof typeof buildSettings,
  [list, details]: readonly [string, string],
  settings: Settings = {},
): OptionalNode =>
  onlyWith(setting, (feedUrl) =>
    shortcut(id, {
      canonicalName: list,
      title,
      icon: `theme://${icon}`,
      screen: list,
      screens: [
        { canonicalType: list, canonicalName: list, settings: {} },
        { canonicalType: details, canonicalName: details, settings: { enableSharing: true } },
      ],
      settings: { feedUrl, ...settings },
    }),
  );

/** Opens one screen that brings its own content. */
export const entry = (
  id: string,
  title: string,
  icon: string,
  screen: string,
  settings: Settings = {},
): ShortcutNode =>
  shortcut(id, {
    canonicalName: screen,
    title,
    icon: `theme://${icon}`,
    screen,
    screens: [{ canonicalType: screen, canonicalName: screen }],
    settings,
  });

/** Does something in place of opening a screen. */
export const action = (id: string, title: string, icon: string, name: string): ShortcutNode =>
  shortcut(id, {
    canonicalName: name,
    title,
    icon: `theme://${icon}`,
    screens: [],
    action: name,
  });

const ICON_GRID = 'mavlin.sub-navigation.IconGrid';

/** Its children stand as icons on a screen of their own. */
export const folder = (
  id: string,
  title: string,
  icon: string,
  children: readonly OptionalNode[],
): ShortcutNode =>
  shortcut(
    id,
    {
      canonicalName: ICON_GRID,
      title,
      icon: `theme://${icon}`,
      screen: ICON_GRID,
      screens: [{ canonicalType: ICON_GRID, canonicalName: ICON_GRID, settings: iconGrid }],
    },
    children,
  );
