import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';
import { configuration } from 'mavlin.application';

const SHORTCUTS = 'mavlin.core.shortcuts';

interface Entry {
  title: string;
  /** The screens that fill its slots; the first one opens. */
  screens?: readonly string[];
  action?: string;
  icon?: string;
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
const settings = { showText: true, showIcon: true, cols: 3, rows: 3, gridAlignment: 'topCenter', cardHeight: 'small', itemGutter: 'small' };

const PLAIN = ['PlainScreen', 'NextScreen'];
const entries: readonly Entry[] = [
  { title: 'mornings', icon: 'news.png', screens: PLAIN },
  { title: 'evenings', icon: 'checklist.png', screens: PLAIN, children: [{ title: 'a bath', screens: PLAIN }, { title: 'a story', screens: PLAIN }] },
  { title: 'weeks', icon: 'folder.png', screens: ['mavlin.sub-navigation.TabList'], children: [{ title: 'first', screens: PLAIN }, { title: 'second', screens: PLAIN }, { title: 'third', screens: PLAIN }] },
  { title: 'faults', icon: 'help.png', screens: ['BrokenScreen', 'NextScreen'] },
  { title: 'language', icon: 'language.png', screens: PLAIN },
  { title: 'sixth', screens: PLAIN },
];

const slot = (name: string) => (name === 'mavlin.sub-navigation.TabList'
  ? { canonicalType: 'mavlin.sub-navigation.IconGrid', canonicalName: name }
  : { canonicalType: `sample.walk.${name}`, canonicalName: `sample.walk.${name}`, settings: { slot: name } });

/** Ids of 24 digits, by place: "evenings" is 2, its first child 21. */
function list(all: readonly Entry[], parent = ''): { own: Resource[]; below: Resource[] } {
  const made = all.map(({ title, screens = [], action = null, icon = 'folder.png', children = [] }, place): [Resource, Resource[]] => {
    const path = `${parent}${place + 1}`, inside = list(children, path);
    return [{
      type: SHORTCUTS,
      id: path.padEnd(24, '0'),
      attributes: { canonicalName: 'sample.walk.Entry', title, action, screen: 'sample.walk.PlainScreen', icon: `theme://${icon}`, screens: screens.map(slot), settings: {} },
      relationships: { children: { data: inside.own.map(({ id, type }) => ({ id, type })) } },
    }, [...inside.own, ...inside.below]];
  });
  return { own: made.map(([own]) => own), below: made.flatMap(([, below]) => below) };
}

/** The app's own configuration with other shortcuts: plain screens, to walk the main layouts with. */
export function createWalkConfiguration(layout = 'tabs', added: readonly Entry[] = []): ResourceDocument {
  const { own, below } = list([...entries, ...added]);
  const name = layouts[layout] ?? layouts['tabs']!;
  const root: Resource = {
    type: SHORTCUTS,
    id: 'walk'.padEnd(24, '0'),
    attributes: { canonicalName: name, title: 'A walk', screens: [{ canonicalType: name, canonicalName: name, settings }], settings: {} },
    relationships: { children: { data: own.map(({ id, type }) => ({ id, type })) } },
  };
  return {
    data: { ...configuration.data, relationships: { ...configuration.data.relationships, navigation: { data: [{ id: root.id, type: root.type }] } } },
    included: [...configuration.included.filter(({ type }) => type !== SHORTCUTS), root, ...own, ...below],
  };
}
