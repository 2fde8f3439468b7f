import { act, render, waitFor } from '@testing-library/react-native';
import type { App, ExtensionTable } from '@mavlin/core';
import { loadLazyScreens } from '@mavlin/ui';
import { getNavInitialized } from 'mavlin.navigation';
import { buildApp } from '../../app/buildApp';
import { withShortcuts, type Entry } from '../withShortcuts';

export { idAt, type Entry } from '../withShortcuts';

/**
 * Starts the whole app with these shortcuts, and waits until it can be walked. `own` are further
 * extensions.
 */
export async function startApp(root: Entry, own: object = {}): Promise<App> {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(() => Promise.resolve(new Response(JSON.stringify(withShortcuts(root)))));
  let app: App | undefined;

  const probe = {
    render: (running: App) => {
      app = running;
      return null;
    },
  };

  const Root = buildApp({ ...own, 'sample.probe': probe } as ExtensionTable);
  render(<Root />);
  await act(() => loadLazyScreens());
  await waitFor(() => expect(app && getNavInitialized(app.getState())).toBe(true));

  return app!;
}
