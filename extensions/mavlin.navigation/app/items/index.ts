// The drawer's content is no part of this doorway: it comes with the drawer, which most apps never
// load.
export { TabBarItem, type ItemDisplay, type NavigationItemProps } from './TabBarItem';
