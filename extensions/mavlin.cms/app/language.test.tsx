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

// The favourites are on the device: the sample service doesn't know the user.
beforeEach(() => storage.setItem(BOOKS, JSON.stringify([{ id: '5101', timestamp: 1 }])));

test.each([
  ['the favourites', MY_BOOKS, 'FYRTIO VECKOR, UNGEFÄR'],
  ['the topics', 'mavlin.notification-center.PushGroupsScreen', 'Livet med en nyfödd'],
  ['the inbox', 'mavlin.notification-center.NotificationsScreen', 'Vaken? Det är många av oss'],
])('%s: shown in the chosen language', async (_what, name, text) => {
  const app = await openScreen('mavlin.i18n.SelectLanguageScreen');
  await choose(app, 'Svenska');
  app.push(name);
  expect(await screen.findByText(text)).toBeTruthy();
});

test('the deals of a place are shown in the chosen language', async () => {
  const shortcut = { id: 's', screens: [], settings: { parentCategory: { id: '3610500' } } };
  const app = await openScreen('mavlin.places.PlacesListScreen', { shortcut });
  await choose(app, 'Svenska');
  app.push('mavlin.places.PlaceDetails', { id: '8101' });
  expect(await screen.findByText('En föräldrakurs som inte kostar något')).toBeTruthy();
});

test('the categories of an open list are translated when the language changes', async () => {
  const shortcut = { id: 's', screens: [], settings: { parentCategory: { id: '3610500' } } };
  const app = await openScreen('mavlin.places.PlacesListScreen', { shortcut });
  await screen.findAllByText('Care');
  await choose(app, 'Svenska');
  expect(await screen.findAllByText('Vård')).toBeTruthy();
});

test('a retry after a failed change of the language also translates the categories', async () => {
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

test('a search uses the chosen language, and an open article is reloaded when it changes', async () => {
  const app = await openScreen(SEARCH);
  await choose(app, 'Svenska');
  search('Sök …', 'feber');
  fireEvent.press(await screen.findByText('NÄR DU SKA RINGA OM DIN BEBIS'));
  await choose(app, 'English');
  expect(await screen.findByText('WHEN TO CALL ABOUT YOUR BABY')).toBeTruthy();
});

test('an article that could not be loaded in the new language is requested again at the next visit', async () => {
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

test('a late response in the previous language does not replace content in the new one', async () => {
  const app = await openScreen(MY_BOOKS);
  await screen.findByText('FORTY WEEKS, MORE OR LESS');
  let respond = () => {};

  server.use(
    at('cms').get('/v1/apps/:appId/resources/:type', async ({ request }) => {
      if (new URL(request.url).searchParams.get('filter[channels]') !== '4566') return undefined;

      await new Promise<void>((resolve) => {
        respond = resolve;
      });

      return document([{ type: BOOKS, id: '5101', attributes: { title: 'Late' } }]);
    }),
  );

  inBackground(
    app.dispatch(fetchFavoritesData(BOOKS, [{ id: '5101', timestamp: 1 }], {}, 'other')),
  );
  await choose(app, 'Svenska');
  await screen.findByText('FYRTIO VECKOR, UNGEFÄR');

  respond();
  await wait(200);

  expect(screen.getByText('FYRTIO VECKOR, UNGEFÄR')).toBeTruthy();
});
