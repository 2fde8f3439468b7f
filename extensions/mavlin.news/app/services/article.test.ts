import type { Article } from '../state';
import {
  getArticleImages,
  getArticleTime,
  getArticleTitle,
  resolveLikeResourceId,
  type ArticleDisplay,
} from './article';

const picture = (url?: string) => ({ id: 'p', type: 'mavlin.core.image-attachments', url });

test('the lead image comes first; those without a URL are left out', () => {
  expect(
    getArticleImages({ image: picture('/a'), gallery: [picture('/b'), picture(), picture('/c')] }),
  ).toEqual(['/a', '/b', '/c']);
  expect(getArticleImages({ image: null })).toEqual([]);
});

// The likes on the server are stored under this id.
test('the id for likes never changes', () => {
  expect(resolveLikeResourceId({ id: '2536400' })).toBe('e39f70746f582acf');
});

test.each<[Partial<Article>, ArticleDisplay, string, string]>([
  [
    { title: 'First kicks', timeUpdated: new Date(Date.now() - 7_300_000).toISOString() },
    {},
    'FIRST KICKS',
    '2 hours ago',
  ],
  [
    { title: 'First kicks', timeUpdated: '2026-10-02T08:00:00Z' },
    { disableUppercasing: true, hideModificationTimestamp: true },
    'First kicks',
    '',
  ],
  [{ timeUpdated: 'last Tuesday' }, {}, '', ''],
  [{ timeUpdated: '1970-01-01T00:00:00Z' }, {}, '', ''],
])('%j with %j reads "%s", "%s"', (article, display, title, time) => {
  expect([getArticleTitle(article, display), getArticleTime(article, display)]).toEqual([
    title,
    time,
  ]);
});
