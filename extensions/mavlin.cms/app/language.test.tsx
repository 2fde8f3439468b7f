import { fireEvent, screen } from '@testing-library/react-native';
import { storage } from '@mavlin/device';
import { inBackground } from '@mavlin/vorsa-io';
import { fetchFavoritesData } from 'mavlin.favorites';
import { at, behave, document, openScreen, server } from '../../../sample/testing';
import { wait } from '../../../sample/testing/waiting';

const BOOKS = 'mavlin.books.Books';
const SEARCH = 'mavlin.news.ArticlesSearchScreen';
const MY_BOOKS = 'mavlin.books.MyBooksScreen';

type App = Awaited<ReturnType<typeof openScreen>>;

const choose = async (app: App, language: string) => {
  app.push('mavlin.i18n.SelectLanguageScreen');
  fireEvent.press(await screen.findByText(language));
  await screen.findByRole('radio', { name: new RegExp(language), checked: true });
  app.goBack();
};

const search = (placeholder: string, words: string) => {
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), words);
};

// The service behind these tests knows nothing of who asks but the request itself.
beforeEach(() => storage.setItem(BOOKS, JSON.stringify([{ id: '5101', timestamp: 1 }])));

test.each([
  ['what she has kept', MY_BOOKS, 'FYRTIO VECKOR, UNGEFÄR'],
  ['the topics', 'mavlin.notification-center.PushGroupsScreen', 'Livet med en nyfödd'],
  ['the inbox', 'mavlin.notification-center.NotificationsScreen', 'Vaken? Det är många av oss'],
])('%s comes in her language', async (_what, name, text) => {
  const app = await openScreen('mavlin.i18n.SelectLanguageScreen');
  await choose(app, 'Svenska');
  app.push(name);
  expect(await screen.findByText(text)).toBeTruthy();
});

test('the deals of a place come in her language', async () => {
  const shortcut = { id: 's', screens: [], settings: { parentCategory: { id: '3610500' } } };
  const app = await openScreen('mavlin.places.PlacesListScreen', { shortcut });
  await choose(app, 'Svenska');
  app.push('mavlin.places.PlaceDetails', { id: '8101' });
  expect(await screen.findByText('En föräldrakurs som inte kostar något')).toBeTruthy();
});

test('the categories of an open list are named anew in another language', async () => {
  const shortcut = { id: 's', screens: [], settings: { parentCategory: { id: '3610500' } } };
  const app = await openScreen('mavlin.places.PlacesListScreen', { shortcut });
  await screen.findAllByText('Care');
  await choose(app, 'Svenska');
  expect(await screen.findAllByText('Vård')).toBeTruthy();
});

test('trying again after another language could not be had names the categories anew, too', async () => {
  const shortcut = { id: 's', screens: [], settings: { parentCategory: { id: '3610500' } } };
  const app = await openScreen('mavlin.places.PlacesListScreen', { shortcut });
  await screen.findAllByText('Care');
  behave('failing', 'cms');
  await choose(app, 'Svenska');
  const again = await screen.findByText('FÖRSÖK IGEN');
  behave('normal');
  fireEvent.press(again);
  expect(await screen.findAllByText('Vård')).toBeTruthy();
});

test('what was searched for is searched in her language, and what she reads follows her to another', async () => {
  const app = await openScreen(SEARCH);
  await choose(app, 'Svenska');
  search('Sök …', 'feber');
  fireEvent.press(await screen.findByText('NÄR DU SKA RINGA OM DIN BEBIS'));
  await choose(app, 'English');
  expect(await screen.findByText('WHEN TO CALL ABOUT YOUR BABY')).toBeTruthy();
});

test('what could not be had in her language is asked for again when she comes back to it', async () => {
  const app = await openScreen(SEARCH);
  search('Search...', 'fever');
  fireEvent.press(await screen.findByText('WHEN TO CALL ABOUT YOUR BABY'));
  behave('failing', 'cms');
  await choose(app, 'Svenska');
  await wait(200);
  expect(screen.getByText('WHEN TO CALL ABOUT YOUR BABY')).toBeTruthy();

  behave('normal');
  app.push('mavlin.i18n.SelectLanguageScreen');
  await screen.findByText('Svenska');
  app.goBack();
  expect(await screen.findByText('NÄR DU SKA RINGA OM DIN BEBIS')).toBeTruthy();
});

test('an answer in the language of before takes nothing from her that has come in hers', async () => {
  const app = await openScreen(MY_BOOKS);
  await screen.findByText('FORTY WEEKS, MORE OR LESS');
  let answer = () => {};

  server.use(
    at('cms').get('/v1/apps/:appId/resources/:type', async ({ request }) => {
      if (new URL(request.url).searchParams.get('filter[channels]') !== '4566') return undefined;

      await new Promise<void>((resolve) => {
        answer = resolve;
      });

      return document([{ type: BOOKS, id: '5101', attributes: { title: 'Late' } }]);
    }),
  );

  inBackground(
    app.dispatch(fetchFavoritesData(BOOKS, [{ id: '5101', timestamp: 1 }], {}, 'other')),
  );
  await choose(app, 'Svenska');
  await screen.findByText('FYRTIO VECKOR, UNGEFÄR');

  answer();
  await wait(200);

  expect(screen.getByText('FYRTIO VECKOR, UNGEFÄR')).toBeTruthy();
});
