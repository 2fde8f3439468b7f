import { fireEvent, screen } from '@testing-library/react-native';
import { at, document, openScreen, server } from '../../../sample/testing';
import { waitForNextTap } from '../../../sample/testing/waiting';
import { formatBookCaption } from './services/book';
import { BOOKS_SCHEMA, type Book } from './state';

const shortcut = {
  id: 's',
  screens: [],
  settings: { parentCategory: { id: '3610200' }, sortField: 'manual', sortOrder: 'ascending' },
};

const book = (fields: Partial<Book>): Book => ({ id: '1', type: BOOKS_SCHEMA, ...fields });

test.each([
  [{ author: 'Ida', price: '€20' }, 'Ida    •   €20'],
  [{ author: 'Ida', price: '' }, 'Ida'],
  [{ price: '€20' }, '€20'],
  [{}, ''],
])('the caption of %j is "%s"', (fields, caption) => {
  expect(formatBookCaption(book(fields))).toBe(caption);
});

test('a book that is not for sale has no button for a shop; one without details is still shown', async () => {
  server.use(
    at('cms').get('/v1/apps/:appId/resources/:type/', () =>
      document([
        {
          type: BOOKS_SCHEMA,
          id: '1',
          attributes: { title: 'Three pairs of socks', author: 'Ola', buyUrl: '' },
        },
        {
          type: BOOKS_SCHEMA,
          id: '2',
          attributes: { title: null, price: '€9', buyUrl: 'https://shop.example/2' },
        },
        {
          type: BOOKS_SCHEMA,
          id: '3',
          attributes: {
            title: 'Waves',
            buyUrl: 'https://shop.example/3',
            buyLinkTitle: 'Listen first',
          },
        },
      ]),
    ),
  );
  const app = await openScreen('mavlin.books.BooksSmallListScreen', { shortcut });
  await screen.findByText('Three pairs of socks');
  expect(screen.getAllByLabelText(/^BUY THIS BOOK/)).toHaveLength(1);
  expect(screen.getByLabelText(/^LISTEN FIRST/)).toBeTruthy();
  // A row shows the price only after an author.
  expect(screen.queryByText('€9')).toBeNull();

  app.push('mavlin.books.BooksDetailsScreen', { id: '1' });
  expect(screen.getByText('THREE PAIRS OF SOCKS')).toBeTruthy();
  expect(screen.queryByText('BUY THIS BOOK')).toBeNull();
  app.push('mavlin.books.BooksDetailsScreen', { id: '2' });
  expect(screen.getByText('€9')).toBeTruthy();
  expect(screen.getByText('BUY THIS BOOK')).toBeTruthy();
});

test('a removed favourite disappears at once, and a double tap removes only one', async () => {
  const app = await openScreen('mavlin.books.BooksListScreen', { shortcut });
  await screen.findByText('NOBODY ASKED ME');
  for (const button of screen.getAllByLabelText(/^Add to favorites/).slice(0, 2)) {
    fireEvent.press(button);
  }

  app.goBack();
  app.push('mavlin.books.MyBooksScreen');

  const tapFirst = () => {
    fireEvent.press(screen.getAllByLabelText(/^Remove from favorites/)[0]!);
  };

  tapFirst();
  tapFirst();
  expect(screen.queryByText('FORTY WEEKS, MORE OR LESS')).toBeNull();

  await waitForNextTap();

  tapFirst();
  expect(
    await screen.findByText('This screen will list your favorites once you add them.'),
  ).toBeTruthy();
});
