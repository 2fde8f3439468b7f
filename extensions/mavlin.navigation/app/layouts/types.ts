import type { Shortcut } from 'mavlin.application';

/** The props of a main layout, which shows the children of the root shortcut. */
export interface LayoutProps {
  root: Shortcut;
}
