import { fireEvent, screen } from '@testing-library/react-native';
import { getCurrentRoute } from 'mavlin.navigation';
import { startApp } from '../../../sample/testing/startApp';
import { waitForNextTap } from '../../../sample/testing/waiting';
import { ext, RSS_NEWS_SCHEMA } from './ext';

test('the next article opens in the details screen that the shortcut names', async () => {
  const details = {
    canonicalType: ext('ArticleDetailsScreen'),
    canonicalName: ext('ArticleMediumDetailsScreen'),
  };
  await startApp({
    title: 'root',
    canonicalName: 'mavlin.navigation.TabBar',
    children: [
      {
        title: 'feed',
        canonicalName: ext('ArticlesListScreen'),
        settings: { feedUrl: 'https://a.example/feed' },
        screens: [{}, details],
      },
    ],
  });
  const data = ['one', 'two'].map((title) => ({
    id: title,
    type: RSS_NEWS_SCHEMA,
    attributes: { title },
  }));
  jest.mocked(fetch).mockImplementation(async () => new Response(JSON.stringify({ data })));
  fireEvent.press(await screen.findByText('TRY AGAIN'));

  fireEvent.press(await screen.findByText('one'));
  await screen.findByText('ONE');
  expect(getCurrentRoute()!.name).toBe(details.canonicalName);
  // Otherwise a push message that leads to the feed would count as opened already.
  expect(getCurrentRoute()!.params?.shortcut).toBeUndefined();
  await waitForNextTap();
  fireEvent.press(screen.getByText('UP NEXT'));
  await screen.findByText('TWO');
  expect(getCurrentRoute()!.name).toBe(details.canonicalName);
});
