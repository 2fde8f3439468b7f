import type { Shortcut } from 'mavlin.application';
import { setShortcutScreens } from '../stacks/ModalScreens';
import { declareRoutes, isTopTabs } from './shortcutScreens';

/** Every screen of a shortcut can also be opened over the whole app, by a push message for one. */
export function registerShortcutScreens(shortcuts: readonly Shortcut[]): void {
  setShortcutScreens(() =>
    shortcuts
      .filter((shortcut) => shortcut.screen && !isTopTabs(shortcut))
      .flatMap((shortcut) =>
        declareRoutes(shortcut).map(({ name, initialParams: { screenSettings } }) => ({
          name,
          initialParams: { shortcut, screenSettings },
        })),
      ),
  );
}
