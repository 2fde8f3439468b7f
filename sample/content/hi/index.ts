/*
 * Puts the Hindi articles, pages and checklists under the three keys of a `Translation`, which
 * `contentIn` loads on demand.
 */
import type { Translation } from '../types';
import { articles } from './articles';
import { checklists } from './checklists';
import { pages } from './pages';

export const content: Translation = {
  'mavlin.news.articles': articles,
  'mavlin.page.Page': pages,
  'mavlin.checklist.checklists': checklists,
};
