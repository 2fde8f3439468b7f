import { ext } from './ext';

// Main layouts. The first screen of the root shortcut names one, and its route has the same name.
export const TAB_BAR = ext('TabBar');
export const DRAWER = ext('Drawer');
export const NONE = ext('None');
// Folder layouts. One that is the main layout is the first screen of the route GRID_STACK.
export const LIST = ext('List');
export const CARD_LIST = ext('CardList');
export const ICON_GRID = ext('IconGrid');
export const TILE_GRID = ext('TileGrid');
export const GRID_STACK = ext('GridStack');

export const NO_SCREENS = ext('NoScreens');
export const NO_CONTENT = ext('NoContent');
export const MODAL = ext('Modal');

export const MAIN_NAVIGATION_SCREEN_TYPES = [
  TAB_BAR,
  DRAWER,
  LIST,
  CARD_LIST,
  ICON_GRID,
  TILE_GRID,
  NONE,
] as const;
