import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { configuration } from 'mavlin.application';
import { categories, contentIn, type Article, type Content, type Item } from '.';

const languages = Object.entries(contentIn);
const inBodies = (items: readonly Item[]) => [...JSON.stringify(items).matchAll(/<img src=\\"[^"]+\/([^/"]+)\\"/g)].map(([, file]) => file!);
const repeated = (ids: readonly string[]) => ids.filter((id, place) => ids.indexOf(id) !== place);
const all = (content: Content): readonly Item[] => Object.values(content).flat();

test.each(languages)('what the content in "%s" names is there', async (_language, load) => {
  const content = await load(), items = all(content);
  const articles: readonly Partial<Article>[] = content['mavlin.news.articles'] ?? [];
  const pictures = [...items.flatMap(({ image }) => image ?? []), ...articles.flatMap(({ gallery }) => gallery ?? []), ...inBodies(items)];
  const known = all(await contentIn['en']!()).map(({ id }) => id);

  expect(repeated(items.map(({ id }) => id))).toEqual([]);
  expect(pictures.filter((file) => !existsSync(join(__dirname, 'pictures', file)))).toEqual([]);
  expect(articles.flatMap(({ relatedArticles }) => relatedArticles ?? []).filter((id) => !known.includes(id))).toEqual([]);
  expect(items.flatMap((item) => item.categories ?? []).filter((id) => !categories.some((category) => category.id === id))).toEqual([]);
});

test('no category is empty', async () => {
  const filled = new Set(all(await contentIn['en']!()).flatMap((item) => item.categories));
  const isFilled = ({ id }: { id: string }): boolean => filled.has(id) || categories.some((category) => category.parent === id && isFilled(category));
  expect(categories.filter((category) => !isFilled(category))).toEqual([]);
  expect(repeated(categories.map(({ id }) => id))).toEqual([]);
});

test('every shortcut of the app has content behind it', () => {
  const named = configuration.included.flatMap(({ attributes }) => {
    const { parentCategory } = (attributes?.['settings'] ?? {}) as { parentCategory?: { id: string } };
    return parentCategory?.id ?? [];
  });
  expect(named.filter((id) => !categories.some((category) => category.id === id))).toEqual([]);
});
