import type { ResourceDocument } from '@mavlin/vorsa-io';
import type { Settings } from 'mavlin.application';
import { urlOf } from '../hosts';
import { idAt, withShortcuts, type Entry } from '../withShortcuts';

/** Main layouts, by their name in the page's URL. */
const layouts: Readonly<Record<string, string>> = {
  tabs: 'mavlin.navigation.TabBar',
  drawer: 'mavlin.navigation.Drawer',
  none: 'mavlin.navigation.None',
  grid: 'mavlin.navigation.IconGrid',
  list: 'mavlin.navigation.List',
  cards: 'mavlin.navigation.CardList',
  tiles: 'mavlin.navigation.TileGrid',
};

const layoutSettings: Settings = {
  showText: true,
  showIcon: true,
  cols: 3,
  rows: 3,
  gridAlignment: 'topCenter',
  iconSize: 'medium',
  textSize: 'small',
  cardHeight: 'medium',
  itemGutter: 'small',
  itemText: 'bottomLeft',
  backgroundImagesEnabled: true,
};

const own = (name: string) => ({
  canonicalType: `sample.walk.${name}`,
  canonicalName: `sample.walk.${name}`,
});

/** Plain screens, with a picture for cards and tiles. */
const walk = (title: string, picture: string, more: Partial<Entry> = {}): Entry => {
  const look = { normalIconUrl: `${urlOf('media')}/${picture}.webp` };
  return {
    title,
    canonicalName: 'sample.walk.Entry',
    screens: [own('PlainScreen'), own('NextScreen')],
    settings: { navigation: { cardList: look, tileGrid: look } },
    ...more,
  };
};

const entries: readonly Entry[] = [
  walk('mornings', 'coffee', { icon: 'news.png' }),
  walk('evenings', 'bath', {
    icon: 'checklist.png',
    children: [walk('a bath', 'bath'), walk('a story', 'moon')],
  }),
  walk('weeks', 'calendar', {
    screens: [
      {
        canonicalType: 'mavlin.sub-navigation.IconGrid',
        canonicalName: 'mavlin.sub-navigation.TabList',
      },
    ],
    children: [walk('first', 'baby'), walk('second', 'milk'), walk('third', 'flowers')],
  }),
  walk('faults', 'lifebuoy', {
    icon: 'help.png',
    screens: [own('BrokenScreen'), own('NextScreen')],
  }),
  walk('hide evenings', 'lock', {
    icon: 'look.png',
    action: 'sample.walk.hideEvenings',
    screens: [],
  }),
  walk('nights', 'moon', { icon: 'look.png' }),
  {
    title: 'rooms',
    canonicalName: 'mavlin.sub-navigation.TileGrid',
    screens: [{ settings: layoutSettings }],
    children: [walk('bedroom', 'bed'), walk('kitchen', 'fruit'), walk('garden', 'flowers')],
  },
];

export const EVENINGS = idAt('r2');

/**
 * The app's own configuration with other shortcuts: plain screens, to walk through the main layouts
 * with. `settings` are the layout's.
 */
export const createWalkConfiguration = (
  layout: string | null,
  isEmpty: boolean,
  settings: Settings = {},
): ResourceDocument =>
  withShortcuts({
    title: 'A walk',
    canonicalName: layouts[layout ?? 'tabs'] ?? layouts['tabs']!,
    screens: [{ settings: { ...layoutSettings, ...settings } }],
    children: isEmpty ? [] : entries,
  });
