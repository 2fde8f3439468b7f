import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  ['BooksListScreen', 'BooksSmallListScreen', 'MyBooksScreen', 'BooksDetailsScreen'],
);
