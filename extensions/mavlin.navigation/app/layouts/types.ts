import type { Shortcut } from 'mavlin.application';

/** A main layout shows the children of the root shortcut. */
export interface LayoutProps {
  root: Shortcut;
}
