import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { I18n } from '@mavlin/core';
import { languages } from 'mavlin.i18n';
import { configuration } from '../../app/configuration';
import {
  categories,
  contentIn,
  type Article,
  type Checklist,
  type Content,
  type Item,
  type Translation,
} from '.';

type SomeItem = Partial<Item> & { id: string };
const all = (content: Translation): readonly SomeItem[] => Object.values(content).flat();
const idsOf = (items: readonly SomeItem[]) => items.map(({ id }) => id);
const repeated = (ids: readonly string[]) => ids.filter((id, place) => ids.indexOf(id) !== place);

const picturesInTexts = (items: readonly SomeItem[]) =>
  [...JSON.stringify(items).matchAll(/<img src=\\"[^"]+\/([^/"\\]+)\\"/g)].map(([, file]) => file!);

test.each(Object.entries(contentIn))(
  'what the content in "%s" names is there',
  async (_language, load) => {
    const content = await load();
    const items = all(content);
    const english = await contentIn.en();
    const articles: readonly Partial<Article>[] = content['mavlin.news.articles'] ?? [];
    const pictures = [
      ...items.flatMap(({ image }) => image ?? []),
      ...articles.flatMap(({ gallery }) => gallery ?? []),
      ...picturesInTexts(items),
    ];
    const missing = (ids: readonly string[], from: readonly string[]) =>
      ids.filter((id) => !from.includes(id));

    expect(repeated(idsOf(items))).toEqual([]);
    expect(pictures.filter((file) => !existsSync(join(__dirname, 'pictures', file)))).toEqual([]);
    expect(
      missing(
        articles.flatMap(({ relatedArticles }) => relatedArticles ?? []),
        idsOf(english['mavlin.news.articles'] ?? []),
      ),
    ).toEqual([]);
    expect(
      missing(
        items.flatMap((item) => item.categories ?? []),
        idsOf(categories),
      ),
    ).toEqual([]);
  },
);

const linksIn = (item: SomeItem) =>
  [...JSON.stringify(item).matchAll(/href=\\"([^"?\\]+)/g)].map(([, address]) => address).sort();

const boxesIn = (item: Partial<Checklist>) => item.checklistItems?.length;

describe.each(Object.keys(contentIn).filter((language) => language !== 'en'))(
  'who reads "%s"',
  (language) => {
    test('finds every link, and her ticks where she left them', async () => {
      const english = await contentIn.en();
      const own = await contentIn[language]!();

      const faults = Object.entries(own).flatMap(([type, items]: [string, readonly SomeItem[]]) =>
        items.flatMap((item) => {
          const original = (english[type as keyof Content] as readonly SomeItem[]).find(
            ({ id }) => id === item.id,
          );
          if (!original) return `${type} has no ${item.id} to translate`;
          const merged = { ...original, ...item };
          const isWhole =
            String(linksIn(merged)) === String(linksIn(original)) &&
            boxesIn(merged) === boxesIn(original);

          return isWhole ? [] : `${item.id} has other links or boxes than in English`;
        }),
      );

      expect(faults).toEqual([]);
    });

    test('picks from categories in her language', async () => {
      I18n.translations = { [language]: (await languages[language]!()).texts };
      I18n.locale = language;
      const choices = categories.filter(
        ({ id, parent }) =>
          parent && categories.some((other) => other.parent === parent && other.id !== id),
      );
      expect(
        choices.filter(({ id }) => !I18n.t(`mavlin.cms.categories.${id}`, { defaultValue: '' })),
      ).toEqual([]);
    });
  },
);

test('no category is empty, and none is there twice', async () => {
  const filled = new Set(all(await contentIn.en()).flatMap((item) => item.categories ?? []));
  const isFilled = ({ id }: SomeItem): boolean =>
    filled.has(id) || categories.some((category) => category.parent === id && isFilled(category));
  expect(categories.filter((category) => !isFilled(category))).toEqual([]);
  expect(repeated(idsOf(categories))).toEqual([]);
});

test('every shortcut of the app has content behind it', () => {
  const named = configuration.included.flatMap(({ attributes }) => {
    const { parentCategory } = (attributes?.['settings'] ?? {}) as {
      parentCategory?: { id: string };
    };
    return parentCategory?.id ?? [];
  });

  expect(named.filter((id) => !categories.some((category) => category.id === id))).toEqual([]);
});
