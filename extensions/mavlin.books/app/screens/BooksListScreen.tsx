import type { ReactNode } from 'react';
import { CmsListScreen, type CmsListScreenProps } from 'mavlin.cms';
import { ListBooksView } from '../components/ListBooksView';
import { BOOKS_SCHEMA, type Book } from '../state';

/** The books of a shortcut's categories. */
export class BooksListScreen extends CmsListScreen<Book> {
  constructor(props: CmsListScreenProps<Book>) {
    super(props);
    this.state = { ...this.state, schema: BOOKS_SCHEMA };
  }

  override renderRow(book: Book): ReactNode {
    return <ListBooksView book={book} />;
  }
}
