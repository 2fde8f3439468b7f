import { connectStyle } from '@mavlin/theme';
import { CmsListScreen } from 'mavlin.cms';
import { FavoritesListScreen } from 'mavlin.favorites';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { BOOKS_SCHEMA, getAllBooks, type Book } from '../state';
import { BooksDetailsScreen } from './BooksDetailsScreen';
import { BooksListScreen } from './BooksListScreen';
import { BooksSmallListScreen } from './BooksSmallListScreen';
import { MyBooksScreen } from './MyBooksScreen';

const connectList = connect(
  CmsListScreen.createMapStateToProps<Book>(getAllBooks),
  CmsListScreen.createMapDispatchToProps(),
);

const connectFavorites = connect(
  FavoritesListScreen.createMapStateToProps<Book>(BOOKS_SCHEMA),
  FavoritesListScreen.createMapDispatchToProps(),
);

export const screens = {
  BooksListScreen: connectList(BooksListScreen),
  BooksSmallListScreen: connectList(BooksSmallListScreen),
  MyBooksScreen: connectFavorites(connectStyle(ext('MyBooksScreen'))(MyBooksScreen)),
  BooksDetailsScreen,
};
