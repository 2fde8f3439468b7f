import { act, fireEvent, screen } from '@testing-library/react-native';
import { closeModal, openShortcutOverApp } from 'mavlin.navigation';
import { getFirstShortcut } from 'mavlin.application';
import type { WebPageProps } from '@mavlin/device';
import { startApp } from '../../../sample/testing/startApp';
import { waitForNextTap } from '../../../sample/testing/waiting';

test('a press on its tab resets a page, also after the same page was open over the app', async () => {
  const app = await startApp({
    title: 'root',
    canonicalName: 'mavlin.navigation.TabBar',
    children: [
      {
        title: 'shop',
        canonicalName: 'mavlin.web-view.WebViewScreen',
        settings: { url: 'https://shop.example', showNavigationToolbar: true },
      },
    ],
  });
  const [shop] = getFirstShortcut(app.getState())!.children;

  act(() => {
    openShortcutOverApp(shop!);
  });

  await waitForNextTap();
  act(closeModal);
  await waitForNextTap();

  act(() => {
    const page = screen.UNSAFE_getByType('WebView' as never).props as WebPageProps;
    page.onNavigationStateChange!({ canGoBack: true, canGoForward: false });
  });

  expect(screen.getByLabelText('Reload')).toBeTruthy();
  fireEvent.press(screen.getByRole('tab'));
  expect(screen.queryByLabelText('Reload')).toBeNull();
});
