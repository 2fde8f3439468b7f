import { act, fireEvent, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { openScreen } from '../../../sample/testing';
import { ext } from './ext';

const open = (settings: object) =>
  openScreen(ext('BandsInTownScreen'), { shortcut: { id: 's', screens: [], settings } });

const getPages = () => screen.UNSAFE_queryAllByType('WebView' as never);

const go = (url: string, canGoBack = false) => {
  act(() => {
    (getPages()[0]!.props as WebViewProps).onNavigationStateChange?.({
      url,
      canGoBack,
      canGoForward: false,
    } as never);
  });
};

test('the back button reloads the widget if the phone has no history after a link', async () => {
  await open({ widget: '<b>Tonight</b>' });
  const [widget] = getPages();
  expect((widget!.props as WebViewProps).source).toEqual({
    html: expect.stringContaining('<b>Tonight</b>') as string,
  });
  go('https://concerts.example/tonight');
  fireEvent.press(screen.getByLabelText('Reload'));
  expect(getPages()[0]).toBe(widget);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(getPages()[0]).not.toBe(widget);
});

test('a shortcut without a widget shows a message', async () => {
  await open({});
  screen.getByText("Missing widget code, can't display data");
  expect(getPages()).toEqual([]);
});
