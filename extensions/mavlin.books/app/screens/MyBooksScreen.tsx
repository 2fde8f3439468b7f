import type { ReactNode } from 'react';
import { FavoritesListScreen } from 'mavlin.favorites';
import { ListBooksView } from '../components/ListBooksView';
import type { Book } from '../state';

/** The books that the user has kept. */
export class MyBooksScreen extends FavoritesListScreen<Book> {
  override renderFavorite(book: Book): ReactNode {
    return <ListBooksView book={book} />;
  }
}
