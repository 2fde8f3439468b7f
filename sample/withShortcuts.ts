import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';
import type { Settings, ShortcutScreen } from 'mavlin.application';
import { configuration } from '../app/configuration';

const SHORTCUTS = 'mavlin.core.shortcuts';

/** A shortcut with those below it. */
export interface Entry {
  title: string;
  canonicalName: string;
  /** By default the one of its own name. */
  screens?: readonly Partial<ShortcutScreen>[];
  icon?: string;
  settings?: Settings;
  action?: string;
  children?: readonly Entry[];
}

// The id tells the place: the second child of the first one begins with 12, in letters when there
// are more than nine.
export const idAt = (path: string): string => path.padEnd(24, '0');

const pathsOf = (children: readonly Entry[], parent: string) =>
  children.map((_child, index) => parent + (index + 1).toString(36));

function listResources(
  { canonicalName, screens = [{}], icon = 'folder.png', children = [], ...entry }: Entry,
  path: string,
): readonly Resource[] {
  const paths = pathsOf(children, path);
  return [
    {
      type: SHORTCUTS,
      id: idAt(path),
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
      relationships: { children: { data: paths.map((id) => ({ type: SHORTCUTS, id: idAt(id) })) } },
    },
    ...children.flatMap((child, index) => listResources(child, paths[index]!)),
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
