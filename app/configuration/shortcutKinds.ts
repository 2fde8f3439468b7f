import type { ShortcutSettings as Settings } from '@mavlin/core';
import { appInfo } from '@mavlin/device';
import { settings as buildSettings } from '@mavlin/settings';
import type { Reference, Resource } from '@mavlin/vorsa-io';
import type { ShortcutScreen } from 'mavlin.application';

/**
 * A shortcut with its children. `flattenShortcuts` makes a list of the tree, for the configuration.
 */
export interface ShortcutNode {
  readonly resource: Resource;
  readonly children: readonly ShortcutNode[];
}

interface ShortcutAttributes {
  canonicalName: string;
  title: string;
  icon?: string;
  /** The `canonicalType` of the screen that the shortcut opens. */
  screen?: string;
  screens: readonly ShortcutScreen[];
  /** An action that it runs instead of opening a screen. */
  action?: string;
  settings?: Settings;
  capabilities?: readonly string[];
}

/** `undefined` stands for an entry that is left out, since the build has no setting for it. */
type OptionalNode = ShortcutNode | undefined;

/** An entry that needs a setting. Without it, the entry is left out. */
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

/** A page with a picture, a text and a list of the children. */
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

/** A search for articles in all categories. */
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

/** The editors' own order. */
export const manualOrder = { sortField: 'manual', sortOrder: 'ascending' };

/** A screen whose name differs from its type, or that has settings. */
type OwnScreen = Pick<ShortcutScreen, 'canonicalType'> & Partial<ShortcutScreen>;

/** The content of one category: the first screen is the list, which opens the others. */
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

/** A feed of another site, whose URL is in a setting: a list, and a screen for one item. */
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

/** An entry that opens one screen, without content from a category. */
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

/** An entry that runs an action instead of opening a screen. */
export const action = (id: string, title: string, icon: string, name: string): ShortcutNode =>
  shortcut(id, {
    canonicalName: name,
    title,
    icon: `theme://${icon}`,
    screens: [],
    action: name,
  });

const ICON_GRID = 'mavlin.sub-navigation.IconGrid';

/** An entry that opens a screen with its children as icons. */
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
