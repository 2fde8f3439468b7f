import type { Category } from './types';

const ARTICLES = 'mavlin.news.articles';

/** Those without a parent are named by the app's shortcuts; their children are what the user picks from. */
export const categories: readonly Category[] = [
  { id: '3522188', name: 'home', holds: 'mavlin.page.Page' },
  { id: '2536447', name: "I'm pregnant", holds: 'mavlin.page.Page' },
  { id: '3600100', name: "I'm a mother", holds: 'mavlin.page.Page' },
  { id: '3317592', name: 'my safety', holds: 'mavlin.page.Page' },

  { id: '2536399', name: 'the unborn child', holds: ARTICLES },
  { id: '2536400', parent: '2536399', name: 'First trimester', holds: ARTICLES },
  { id: '2536401', parent: '2536399', name: 'Second trimester', holds: ARTICLES },
  { id: '2536402', parent: '2536399', name: 'Third trimester', holds: ARTICLES },

  { id: '2536364', name: 'my checklist', holds: 'mavlin.checklist.checklists' },
  { id: '2536365', parent: '2536364', name: 'The hospital bag', holds: 'mavlin.checklist.checklists' },
];
