import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { configuration } from '../../app/configuration';
import { wordsOf } from '../services/content/search/words';
import { helpIn } from '../services/www/help';
import { textsWithHtml } from '../testing/textsWithHtml';
import { categories } from './en';
import { entries } from './entries';
import {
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
const repeated = (ids: readonly string[]) => ids.filter((id, index) => ids.indexOf(id) !== index);

/** Each id that is there twice, with the types of the items that have it. */
const repeatedIn = (content: Translation) => {
  const places = Object.entries(content).flatMap(([type, items]: [string, readonly SomeItem[]]) =>
    items.map(({ id }) => ({ id, type })),
  );

  return repeated(places.map(({ id }) => id)).map((repeatedId) => {
    const types = places.filter(({ id }) => id === repeatedId).map(({ type }) => type);
    return `${repeatedId} stands in ${types.join(' and in ')}`;
  });
};

const notEntered = (category: string) =>
  `sample/content/en/index.ts: category ${category} is missing in the list`;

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

    expect(repeatedIn(content)).toEqual([]);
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
      ).map(notEntered),
    ).toEqual([]);
  },
);

const linksIn = (item: SomeItem) =>
  [...JSON.stringify(item).matchAll(/href=\\"([^"?\\]+)/g)].map(([, address]) => address).sort();

const boxesIn = (item: Partial<Checklist>) => item.checklistItems?.length;

/**
 * The parts that a text is made of, in their order. A country may need a paragraph or a point of
 * its own, but no step, heading or table gets lost on the way into another language.
 */
const partsOf = ({ body = '' }: Partial<Article>) =>
  body
    .replace(/<ul>.*?<\/ul>/gs, '<ul>')
    .match(/<(?:h2|ul|ol|li|table|blockquote|img|hr)\b/g)
    ?.join('');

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
          const links = linksIn(merged);
          // Her country may have a number or a page of its own besides.
          const isWhole =
            linksIn(original).every((link) => links.includes(link)) &&
            boxesIn(merged) === boxesIn(original);

          return isWhole ? [] : `${item.id} lacks a link or a box of the English one`;
        }),
      );

      expect(faults).toEqual([]);
    });

    test('finds every part of an article', async () => {
      const english = (await contentIn.en())['mavlin.news.articles'];
      const own = (await contentIn[language]!())['mavlin.news.articles'] ?? [];

      const parts = (articles: readonly (Partial<Article> & { id: string })[] = []) =>
        Object.fromEntries(articles.map((article) => [article.id, partsOf(article)]));
      expect(parts(own)).toEqual(
        parts(english?.filter(({ id }) => own.some((article) => article.id === id))),
      );
    });
  },
);

/** Pressures, doses and a year. Every other long number in a text is one to call. */
const NOT_CALLED = ['110', '140', '150', '160', '200', '400', '2019'];

test.each(Object.entries(contentIn))(
  'a tap calls every number that a text in "%s" names',
  async (language, load) => {
    const texts = textsWithHtml([await load(), await helpIn[language]!()]);

    const withoutLinks = texts.map((text) => text.replace(/<a .*?<\/a>|<[^>]*>/gs, ' '));
    const numbers = withoutLinks.flatMap((text) => text.match(/\p{Nd}{3,}(?![.,]?\p{Nd})/gu) ?? []);

    expect(texts.join()).toContain('href="tel:');
    expect(numbers.filter((number) => !NOT_CALLED.includes(wordsOf(number).join()))).toEqual([]);
  },
);

test('no article about something else leads to one about a loss, or stands in a list with it', async () => {
  const articles = (await contentIn.en())['mavlin.news.articles'] ?? [];
  const losses = articles.filter(({ onlyByKeywords }) => onlyByKeywords);
  const places = [...idsOf(losses), ...losses.flatMap((article) => article.categories)];

  const others = articles.filter((article) => !losses.includes(article));
  const isBeside = ({ categories: own, relatedArticles = [] }: Article) =>
    [...own, ...relatedArticles].some((id) => places.includes(id));

  expect(losses).not.toEqual([]);
  expect(idsOf(others.filter(isBeside))).toEqual([]);
});

/** They tell of evenings and friends, and claim nothing that could be checked. */
const CLAIM_NOTHING = ['2401', '2404'];

/** For these no public source has been found yet, and they say so. */
const NOT_CHECKED = ['2016', '2108'];

/** Nobody could open the pages about these yet, and they say so. */
const NOT_COMPARED = ['2608', '2814'];

test('every article ends with its sources and the day on which it was compared with them', async () => {
  const articles = (await contentIn.en())['mavlin.news.articles'] ?? [];
  const without = (isMissing: (article: Article) => boolean) =>
    idsOf(articles.filter(isMissing)).toSorted();

  expect(without((article) => !article.sources)).toEqual(CLAIM_NOTHING);
  expect(without((article) => article.sources?.length === 0)).toEqual(NOT_CHECKED);
  expect(without(({ checkedOn }) => !/^20\d\d-\d\d-\d\d$/.test(checkedOn ?? ''))).toEqual(
    [...CLAIM_NOTHING, ...NOT_CHECKED, ...NOT_COMPARED].toSorted(),
  );
});

/** How each language puts something off, and what it must never put off: these signs can kill. */
const dangers: Readonly<Record<string, { laterThisWeek: RegExp; signs: RegExp }>> = {
  en: {
    laterThisWeek: /this week/i,
    signs: /heart|breath|chest|bleed|fever|38 °C|numb|bladder|better off without|harm/i,
  },
  sv: {
    laterThisWeek: /den här veckan/i,
    signs: /hjärt|andas|andfådd|bröstet|blöd|feber|38 °C|domna|blåsan|bättre utan|skada/i,
  },
  es: {
    laterThisWeek: /esta semana/i,
    signs: /corazón|aire|pecho|sangr|fiebre|38 °C|dormida la piel|vejiga|mejor sin|daño/i,
  },
  hi: {
    laterThisWeek: /इसी हफ़्ते/,
    signs: /दिल|साँस|सीने|खून आ|बुखार|38 °C|सुन्न|थैली|बिना बेहतर|नुकसान/,
  },
  bn: {
    laterThisWeek: /এই সপ্তাহেই/,
    signs: /বুক|শ্বাস|হাঁপি|রক্ত যা|জ্বর|৩৮ °C|অবশ|থলি|ছাড়াই|ক্ষতি/,
  },
};

test.each(Object.entries(contentIn))(
  'no article in "%s" lets a sign of danger wait for a week',
  async (language, load) => {
    const { laterThisWeek, signs } = dangers[language]!;
    const articles: readonly Partial<Article>[] = (await load())['mavlin.news.articles'] ?? [];

    // A paragraph or a heading, with the list that belongs to it.
    const parts = articles.flatMap(({ body = '' }) => body.split(/<(?:h2|p)>/));
    const putOff = parts.filter((part) => laterThisWeek.test(part));

    expect(putOff).not.toEqual([]);
    expect(putOff.filter((part) => signs.test(part))).toEqual([]);
  },
);

test('the list on newborns begins with when to call', async () => {
  const articles = (await contentIn.en())['mavlin.news.articles'] ?? [];
  expect(articles.find(({ categories: own }) => own.includes('3600111'))?.id).toBe('2801');
});

test('no category is empty, and none is there twice', async () => {
  const filled = new Set(all(await contentIn.en()).flatMap((item) => item.categories ?? []));
  const isFilled = ({ id }: SomeItem): boolean =>
    filled.has(id) || categories.some((category) => category.parent === id && isFilled(category));
  expect(categories.filter((category) => !isFilled(category))).toEqual([]);
  expect(repeated(idsOf(categories))).toEqual([]);
});

// An owner's menu may have other entries than the sample's texts lead to, and the numbers of
// categories that only her own services know. So these are told, and no fault.
const shortcutIds = configuration.included.map(({ id }) => id);

for (const [name, address] of Object.entries(entries)) {
  if (shortcutIds.includes(address.split('#')[1]!)) continue;
  test.todo(`sample/content/entries.ts: the app has no entry for ${name}`);
}

for (const { attributes } of configuration.included) {
  const { parentCategory } = (attributes?.['settings'] ?? {}) as { parentCategory?: SomeItem };
  if (!parentCategory || categories.some(({ id }) => id === parentCategory.id)) continue;
  test.todo(
    `${notEntered(parentCategory.id)}, so "${String(attributes?.['title'])}" is empty here`,
  );
}
