import { fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { content } from '../../../sample/content/en';
import { openScreen } from '../../../sample/testing';

const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'dismissedAction' });
const STORES = '📲 Android\nhttps://nuvelle.example/android\n\n🍏 iOS\nhttps://nuvelle.example/ios';
const category = (id: string) => ({ id: 's', title: '', screens: [], children: [], settings: { parentCategory: { id } } });

test('a page shares the app', async () => {
  await openScreen('orvik.nuvelle.PageWithShareAppButtonScreen', { shortcut: category('3522188') });
  fireEvent.press(await screen.findByText('Share'));
  const { message, url } = share.mock.lastCall![0] as { message: string; url: string };
  expect(message).toMatch(/^This app has been a wonderful companion/);
  expect(message.endsWith(STORES)).toBe(true);
  expect(url).toBe('https://nuvelle.example');
});

test('an article shares itself with the app', async () => {
  const { push } = await openScreen('mavlin.news.CompactListArticlesScreen', { shortcut: category('2536399') });
  await screen.findByText('BLEEDING IN EARLY PREGNANCY');
  const { id, title } = content['mavlin.news.articles']!.find((article) => article.title.startsWith('Bleeding'))!;
  push('orvik.nuvelle.ArticleDetailsWithNoDateAndShareAppButton', { id });
  fireEvent.press(screen.getByText('Share'));
  expect((share.mock.lastCall![0] as { message: string }).message).toBe(
    `You'll love this article I found on nuvelle:\n${title}.\n\nDiscover more - and download nuvelle for free here:\n\n${STORES}`,
  );
});
