import { appInfo } from '@mavlin/device';
import { fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { openScreen } from '../../../sample/testing';

const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'dismissedAction' });
const shared = () => share.mock.lastCall![0] as { message: string; url: string };
const STORES = '📲 Android\nhttps://nuvelle.example/android\n\n🍏 iOS\nhttps://nuvelle.example/ios';

const DETAILS = {
  canonicalType: 'mavlin.news.ArticleDetailsScreen',
  canonicalName: 'orvik.nuvelle.ArticleDetailsWithNoDateAndShareAppButton',
};

const shortcut = (category: string) => ({
  id: 's',
  title: '',
  screens: [DETAILS],
  children: [],
  settings: { parentCategory: { id: category } },
});

test('a page shares the app', async () => {
  await openScreen('orvik.nuvelle.PageWithShareAppButtonScreen', { shortcut: shortcut('3522188') });
  fireEvent.press(await screen.findByText('Share'));
  expect(shared().message).toMatch(/^This app has been a wonderful companion/);
  expect(shared().message.endsWith(STORES)).toBe(true);
  expect(shared().url).toBe('https://nuvelle.example');
});

test('an article shares itself together with the app and its configured name', async () => {
  Object.assign(appInfo, { name: 'Mama Nord' });
  await openScreen('mavlin.news.CompactListArticlesScreen', { shortcut: shortcut('2536399') });
  fireEvent.press(await screen.findByText('BLEEDING OR PAIN IN EARLY PREGNANCY'));
  fireEvent.press(await screen.findByText('Share'));
  expect(shared().message).toBe(
    `I found this article on Mama Nord and wanted to share it with you:\nBleeding or pain in early pregnancy\n\nDiscover more - and download Mama Nord for free here:\n\n${STORES}`,
  );
});
