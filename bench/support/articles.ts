const TEXT =
  'sleep comes and goes in the first weeks and the nights are long for both of you '.repeat(8);

const words = (start: number, length: number) => TEXT.slice(start % 40, (start % 40) + length);

const many = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => make(index));

export const ARTICLES = 'mavlin.news.articles';
export const IMAGES = 'mavlin.core.image-attachments';
export const AUTHORS = 'mavlin.core.users';
export const CATEGORIES = 'mavlin.core.categories';

/**
 * The body of a response with so many articles, each with a picture, an author and two categories.
 */
export function articlesDocument(count: number): string {
  const data = many(count, (i) => ({
    id: `a${i}`,
    type: ARTICLES,
    attributes: {
      title: `Article ${i}`,
      body: words(i, 300),
      summary: words(i, 80),
      newsAuthor: 'Ida',
      link: `https://news.example/${i}`,
      order: i,
      timeCreated: '2026-01-01T00:00:00Z',
      timeUpdated: '2026-01-02T00:00:00Z',
    },
    relationships: {
      image: { data: { id: `i${i % 2000}`, type: IMAGES } },
      author: { data: { id: `u${i % 100}`, type: AUTHORS } },
      categories: {
        data: [
          { id: `c${i % 50}`, type: CATEGORIES },
          { id: `c${(i + 7) % 50}`, type: CATEGORIES },
        ],
      },
    },
  }));
  const included = [
    ...many(2000, (i) => ({
      id: `i${i}`,
      type: IMAGES,
      attributes: { url: `https://news.example/${i}.jpg`, width: 800, height: 600 },
    })),
    ...many(100, (i) => ({
      id: `u${i}`,
      type: AUTHORS,
      attributes: { name: `User ${i}`, nick: `u${i}` },
    })),
    ...many(50, (i) => ({
      id: `c${i}`,
      type: CATEGORIES,
      attributes: { name: `Category ${i}` },
      relationships: { parent: { data: i ? { id: 'c0', type: CATEGORIES } : null } },
    })),
  ];

  return JSON.stringify({ data, included, links: { next: null } });
}
