import { use, type ComponentType } from 'react';
import type { Shortcut } from 'mavlin.application';
import { DRAWER, GRID_STACK, NONE, TAB_BAR } from '../constants';
import { getScreen } from '../tree/screenMap';
import { firstScreenOf } from '../tree/shortcutScreens';
import { FolderNavigator, NoneNavigator } from './stackLayouts';
import { TabBarNavigator } from './TabBarNavigator';
import type { LayoutProps } from './types';

/** A main layout, and the route under which it stands. */
export interface MainLayout {
  name: string;
  Layout: ComponentType<LayoutProps>;
}

const layouts: Readonly<Record<string, ComponentType<LayoutProps>>> = {
  [TAB_BAR]: TabBarNavigator,
  [NONE]: NoneNavigator,
};

let drawer: ReturnType<typeof loadDrawer> | undefined;
const loadDrawer = () => import('./DrawerNavigator');

/**
 * The main layout that the root's first screen names. Any other screen of the app stands in a
 * stack, its children above it.
 */
export function useMainLayout(root: Shortcut | undefined): MainLayout | undefined {
  const name = root && firstScreenOf(root);
  // Most apps never load it. One that has it waits: whoever hears that the app can be walked opens
  // screens at once.
  if (name === DRAWER) {
    return {
      name,
      Layout: use((drawer ??= loadDrawer())).DrawerNavigator as ComponentType<LayoutProps>,
    };
  }

  if (name && layouts[name]) return { name, Layout: layouts[name] };
  if (name && getScreen(name)) return { name: GRID_STACK, Layout: FolderNavigator };
  console.warn(
    `The configuration's first shortcut must name the main layout. The app has no screen ${name}.`,
  );

  return undefined;
}
