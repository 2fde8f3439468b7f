import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { configuration } from 'mavlin.application';
import { categories, contentIn, type Article, type Item, type Translation } from '.';

type SomeItem = Partial<Item> & { id: string };
const all = (content: Translation): readonly SomeItem[] => Object.values(content).flat();
const idsOf = (items: readonly SomeItem[]) => items.map(({ id }) => id);
const repeated = (ids: readonly string[]) => ids.filter((id, place) => ids.indexOf(id) !== place);
const picturesInTexts = (items: readonly SomeItem[]) => [...JSON.stringify(items).matchAll(/<img src=\\"[^"]+\/([^/"\\]+)\\"/g)].map(([, file]) => file!);

test.each(Object.entries(contentIn))('what the content in "%s" names is there', async (_language, load) => {
  const content = await load(), items = all(content), english = await contentIn.en();
  const articles: readonly Partial<Article>[] = content['mavlin.news.articles'] ?? [];
  const pictures = [...items.flatMap(({ image }) => image ?? []), ...articles.flatMap(({ gallery }) => gallery ?? []), ...picturesInTexts(items)];
  const missing = (ids: readonly string[], from: readonly string[]) => ids.filter((id) => !from.includes(id));

  expect(repeated(idsOf(items))).toEqual([]);
  expect(missing(idsOf(items), idsOf(all(english)))).toEqual([]);
  expect(pictures.filter((file) => !existsSync(join(__dirname, 'pictures', file)))).toEqual([]);
  expect(missing(articles.flatMap(({ relatedArticles }) => relatedArticles ?? []), idsOf(english['mavlin.news.articles'] ?? []))).toEqual([]);
  expect(missing(items.flatMap((item) => item.categories ?? []), idsOf(categories))).toEqual([]);
});

test('no category is empty, and none is there twice', async () => {
  const filled = new Set(all(await contentIn.en()).flatMap((item) => item.categories ?? []));
  const isFilled = ({ id }: SomeItem): boolean => filled.has(id) || categories.some((category) => category.parent === id && isFilled(category));
  expect(categories.filter((category) => !isFilled(category))).toEqual([]);
  expect(repeated(idsOf(categories))).toEqual([]);
});

test('every shortcut of the app has content behind it', () => {
  const named = configuration.included.flatMap(({ attributes }) => {
    const { parentCategory } = (attributes?.['settings'] ?? {}) as { parentCategory?: { id: string } };
    return parentCategory?.id ?? [];
  });
  expect(named.filter((id) => !categories.some((category) => category.id === id))).toEqual([]);
});
