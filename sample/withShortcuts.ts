import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';
import type { Settings, ShortcutScreen } from 'mavlin.application';
import { configuration } from '../app/configuration';

const SHORTCUTS = 'mavlin.core.shortcuts';

/** A shortcut with those below it. */
export interface Entry {
  /** By default it comes from the place in the tree: see `idAt`. */
  id?: string;
  title: string;
  canonicalName: string;
  /** By default the one of its own name. */
  screens?: readonly Partial<ShortcutScreen>[];
  icon?: string;
  settings?: Settings;
  capabilities?: readonly string[];
  action?: string;
  children?: readonly Entry[];
}

/** The id of the entry at that path: "r12" is the second child of the root's first one. */
export const idAt = (path: string): string => path.padEnd(24, '0');

const pathAt = (parent: string, index: number) => parent + (index + 1).toString(36);

function listResources(
  { id, canonicalName, screens = [{}], icon = 'folder.png', children = [], ...entry }: Entry,
  path: string,
): readonly Resource[] {
  const below = children.map((child, index) => listResources(child, pathAt(path, index)));

  return [
    {
      type: SHORTCUTS,
      id: id ?? idAt(path),
      attributes: {
        action: null,
        settings: {},
        canonicalName,
        icon: `theme://${icon}`,
        screen: canonicalName,
        screens: screens.map((screen) => ({
          canonicalType: canonicalName,
          canonicalName,
          settings: {},
          ...screen,
        })),
        ...entry,
      },
      relationships: {
        children: { data: below.map(([child]) => ({ type: SHORTCUTS, id: child!.id })) },
      },
    },
    ...below.flat(),
  ];
}

/** The app's own configuration with other shortcuts. The root's first screen is the main layout. */
export const withShortcuts = (root: Entry): ResourceDocument => ({
  data: {
    ...configuration.data,
    relationships: {
      ...configuration.data.relationships,
      navigation: { data: [{ type: SHORTCUTS, id: idAt('r') }] },
    },
  },
  included: [
    ...configuration.included.filter(({ type }) => type !== SHORTCUTS),
    ...listResources(root, 'r'),
  ],
});
