// Doesn't export the drawer's content: that is loaded together with the drawer, which few apps use.
export { TabBarItem, type ItemDisplay, type NavigationItemProps } from './TabBarItem';
