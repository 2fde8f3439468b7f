import { ownValue } from '@mavlin/values';
import { appActions, type Shortcut } from 'mavlin.application';
import { MODAL } from '../constants';
import { openNamedScreen } from '../stacks/openStack';
import { openRoute } from './operations';
import { hasRoute, isRouteOpen, showFirstScreen, showRoute } from './routes';

/** The name of the route under which a shortcut stands in the tree. */
export const routeNameOf = ({ canonicalName, id }: Shortcut): string => `${canonicalName}.${id}`;

/** Runs the shortcut's action in place of opening a screen. False when there is none to run. */
export function runAction(shortcut: Shortcut): boolean {
  if (!shortcut.action) return false;
  const action = ownValue(appActions, shortcut.action);
  if (!action) {
    console.warn(
      `Shortcut "${shortcut.title}" (${shortcut.id}) names the action ${shortcut.action}, which no extension offers.`,
    );
  }

  action?.(shortcut);

  return !!action;
}

/** Opens the shortcut's first screen over the whole app: the way back leads to where she was. */
export function openOverApp(shortcut: Shortcut): void {
  const first = shortcut.screens[0];
  if (first) {
    openNamedScreen(first.canonicalName, { shortcut, screenSettings: first.settings ?? {} });
  }
}

/** What a press on a shortcut does: its action, or its first screen. */
export function openShortcut(shortcut: Shortcut): void {
  if (runAction(shortcut)) return;
  const name = routeNameOf(shortcut);
  const first = shortcut.screens[0];
  if (!first) return;

  // Its folder was opened over the app, by a push message for one: the way back leads there.
  const isOverApp = isRouteOpen(MODAL) || !hasRoute(name);
  if (isOverApp) {
    openOverApp(shortcut);
  } else if (!showFirstScreen(name)) {
    openRoute(name, { screen: first.canonicalName, params: {} });
  }
}

/**
 * What a press on a tab does: its action, or the tab as it was left. The selected tab goes back to
 * its first screen.
 */
export function openTab(shortcut: Shortcut, isSelected: boolean): void {
  if (!runAction(shortcut)) (isSelected ? showFirstScreen : showRoute)(routeNameOf(shortcut));
}
