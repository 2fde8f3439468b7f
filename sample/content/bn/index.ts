import type { Translation } from '../types';
import { articles } from './articles';
import { books } from './books';
import { checklists } from './checklists';
import { pages } from './pages';
import { people } from './people';
import { products } from './products';

export const content: Translation = {
  'mavlin.news.articles': articles,
  'mavlin.page.Page': pages,
  'mavlin.checklist.checklists': checklists,
  'mavlin.books.Books': books,
  'mavlin.people.People': people,
  'mavlin.products.Products': products,
};
