import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';
import { configuration } from 'mavlin.application';

const SHORTCUTS = 'mavlin.core.shortcuts';

interface Entry {
  title: string;
  icon?: string;
  /** The screens that fill its slots; the first one opens. */
  screens?: readonly string[];
  /** Runs in place of opening a screen. */
  action?: string;
  children?: readonly Entry[];
}

/** Main layouts, by their name in the address. */
const layouts: Readonly<Record<string, string>> = {
  tabs: 'mavlin.navigation.TabBar',
  drawer: 'mavlin.navigation.Drawer',
  none: 'mavlin.navigation.None',
  grid: 'mavlin.navigation.IconGrid',
  list: 'mavlin.navigation.List',
  cards: 'mavlin.navigation.CardList',
  tiles: 'mavlin.navigation.TileGrid',
};
const layoutSettings = {
  showText: true, showIcon: true, cols: 3, rows: 3, gridAlignment: 'topCenter', iconSize: 'medium', cardHeight: 'small', itemGutter: 'small',
};

const screens = ['sample.walk.PlainScreen', 'sample.walk.NextScreen'];
const entries: readonly Entry[] = [
  { title: 'mornings', icon: 'news.png', screens },
  { title: 'evenings', icon: 'checklist.png', screens, children: [{ title: 'a bath', screens }, { title: 'a story', screens }] },
  {
    title: 'weeks',
    screens: ['mavlin.sub-navigation.TabList'],
    children: [{ title: 'first', screens }, { title: 'second', screens }, { title: 'third', screens }],
  },
  { title: 'faults', icon: 'help.png', screens: ['sample.walk.BrokenScreen', 'sample.walk.NextScreen'] },
  { title: 'hide evenings', icon: 'look.png', action: 'sample.walk.hideEvenings' },
  { title: 'nights', icon: 'look.png', screens },
];

const TOP_TABS = { canonicalType: 'mavlin.sub-navigation.IconGrid', canonicalName: 'mavlin.sub-navigation.TabList' };
const slot = (name: string) => (name === TOP_TABS.canonicalName ? TOP_TABS : { canonicalType: name, canonicalName: name });

/** Every entry is followed by those below it. The id tells the place: 24 digits, "evenings" begins with 2, its first child with 21. */
function listResources(all: readonly Entry[], parent = ''): readonly Resource[] {
  return all.flatMap(({ title, icon = 'folder.png', action = null, children = [], ...entry }, place) => {
    const path = `${parent}${place + 1}`;
    return [{
      type: SHORTCUTS,
      id: idAt(path),
      attributes: {
        canonicalName: 'sample.walk.Entry', title, icon: `theme://${icon}`, action, screen: entry.screens?.[0], screens: entry.screens?.map(slot) ?? [], settings: {},
      },
      relationships: { children: { data: refer(children, path) } },
    }, ...listResources(children, path)];
  });
}
const idAt = (path: string): string => path.padEnd(24, '0');
const refer = (all: readonly Entry[], parent = '') => all.map((_entry, place) => ({ type: SHORTCUTS, id: idAt(`${parent}${place + 1}`) }));

export const EVENINGS = idAt('2');

/** The app's own configuration with other shortcuts: plain screens, to walk through the main layouts with. */
export function createWalkConfiguration(layout: string | null, isEmpty: boolean): ResourceDocument {
  const own = isEmpty ? [] : entries, name = layouts[layout ?? 'tabs'] ?? layouts['tabs']!;
  const root: Resource = {
    type: SHORTCUTS,
    id: idAt('walk'),
    attributes: { canonicalName: name, title: 'A walk', screens: [{ canonicalType: name, canonicalName: name, settings: layoutSettings }], settings: {} },
    relationships: { children: { data: refer(own) } },
  };
  return {
    data: { ...configuration.data, relationships: { ...configuration.data.relationships, navigation: { data: [{ type: root.type, id: root.id }] } } },
    included: [...configuration.included.filter(({ type }) => type !== SHORTCUTS), root, ...listResources(own)],
  };
}
