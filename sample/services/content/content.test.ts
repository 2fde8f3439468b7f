import MiniSearch from 'minisearch';
import { getResponse } from 'msw';
import { content } from '.';
import { contentIn, type Article, type Category } from '../../content';
import { behave } from '../../switches';
import { withPrices } from './prices';
import { select } from './select';

const RESOURCES_URL = 'https://cms.nuvelle.example/v1/apps/100200/resources/mavlin.news.articles/';

const story = (id: string, title: string, more: object = {}): Article => ({
  id,
  title,
  categories: ['2536400'],
  timeUpdated: '',
  body: '',
  ...more,
});

const categories: readonly Category[] = [
  { id: '2536400', parent: '2536399', name: 'First trimester', holds: 'mavlin.news.articles' },
  { id: '9', name: 'My body', holds: 'mavlin.news.articles' },
];

const stories = [
  story('1', 'Sleep', {
    endTime: '2026-02-01',
    image: 'walk.webp',
    body: '<p>After the\n      milk comes the rest.</p>',
  }),
  story('2', 'Milk', { endTime: '2026-04-01', location: { latitude: 55.15, longitude: 13 } }),
  story('3', 'Walks', { categories: ['9'], location: { latitude: 55, longitude: 13 } }),
];

test.each([
  ['', '1 2 3'],
  ['filter[categories]=2536400&filter[channels]=4566', '1 2'],
  ['filter[categories]=2536399', '1 2'],
  ['filter[id]=3,1,7', '1 3'],
  ['filter[id]=3&filter[id]=1', '1 3'],
  ['filter[endTime][gt]=2026-03-01T08:00:00.000Z&filter[id]=1,2', '2'],
  ['query=MILK%20', '2 1'],
  ['query=MILK&sort=manual', '2 1'],
  ['query=MILK&sort=-title', '1 2'],
  ['query=the milk', '2 1'],
  ['query=walk', '3'],
  ['query=rest after walks 34', '3 1'],
  ['query=snow', ''],
  ['query=&sort=name', '2 1 3'],
  ['sort=-manual', '3 2 1'],
  ['filter[id]=2,3&sort=location&latitude=55.6&longitude=13', '2 3'],
  ['page[limit]=2&page[offset]=2', '3'],
])('the content service responds to "%s" with %s', async (query, ids) => {
  const { items } = await select(stories, new URL(`${RESOURCES_URL}?${query}`), categories);
  expect(items.map(({ id }) => id).join(' ')).toBe(ids);
});

test('the first search indexes the articles, and no later one does', async () => {
  const read = jest.spyOn(MiniSearch.prototype, 'addAll');
  for (const query of ['cord', 'bath', 'cord']) {
    await getResponse(
      content,
      new Request(`${RESOURCES_URL}?filter[channels]=4566&query=${query}`),
    );
  }

  expect(read).toHaveBeenCalledTimes(1);
});

test('each page of a list leads to the next, the last one nowhere', async () => {
  const { next } = await select(
    stories,
    new URL(`${RESOURCES_URL}?query=&page[limit]=2`),
    categories,
  );
  const last = await select(stories, new URL(next!), categories);
  expect([last.items.map(({ id }) => id), last.next]).toEqual([['3'], null]);
});

test('prices become texts, and those in words stay as they are', () => {
  const item = { id: '1', categories: [], price: 4.5, currentPrice: 'as much as you can give' };
  expect(withPrices(item, 'en')).toEqual({ ...item, price: '$4.50' });
});

test('a service can fail, be unreachable or have no items, each until the switch is changed', async () => {
  const send = async () => {
    const response = await getResponse(content, new Request(`${RESOURCES_URL}?page[limit]=1`));
    return response?.type === 'error'
      ? 'no connection'
      : [response?.status, ((await response?.json()) as { data?: unknown[] }).data?.length];
  };

  const results = [await send()];
  for (const behaviour of ['failing', 'refusing', 'empty', 'normal'] as const) {
    behave(behaviour, 'cms');
    results.push(await send());
  }

  expect(results).toEqual([[200, 1], [500, undefined], 'no connection', [200, 0], [200, 1]]);

  expect(() => {
    behave('broken' as never);
  }).toThrow('"broken" is none of normal, late');
});

test('a language has its own texts, and leaves out what is not translated', async () => {
  const title = 'När du ska ringa om din bebis';
  jest
    .spyOn(contentIn, 'sv')
    .mockResolvedValueOnce({ 'mavlin.news.articles': [{ id: '2801', title }] });
  const response = await getResponse(
    content,
    new Request(`${RESOURCES_URL}?filter[channels]=4565&filter[id]=2801,2811`),
  );
  const { data } = (await response?.json()) as {
    data: { attributes: Partial<Article>; relationships: { image?: { data: { id: string } } } }[];
  };
  expect(
    data.map(({ attributes, relationships }) => [attributes.title, relationships.image?.data.id]),
  ).toEqual([[title, 'thermometer.webp']]);
});

test.each([
  ['4565', /<h2>Källor<\/h2><ul><li><a href="https:.*Senast jämförd med dem den \d+ \S+ 20\d\d\./],
  ['4566', /<h2>Sources<\/h2><ul><li><a href="https:.*Last checked against them on .* 20\d\d\./],
])('an article of channel %s ends with its sources, in its language', async (channel, ending) => {
  const response = await getResponse(
    content,
    new Request(`${RESOURCES_URL}?filter[channels]=${channel}&filter[id]=2801`),
  );
  const { data } = (await response?.json()) as { data: { attributes: Article }[] };
  expect(data[0]?.attributes.body).toMatch(ending);
});

test.each([
  ['4566', 'violence', '2607'],
  ['4565', 'våld', '2607'],
  ['5843', 'हिंसा', '2607'],
  ['4566', 'depression', '2601'],
  ['5843', 'अवसाद', '2601'],
  ['4565', 'feber', '2801'],
  ['6464', 'জ্বর', '2801'],
  ['4566', 'how often feed', '2808'],
  ['4566', 'what to pack', '2201'],
  ['4566', 'is this bleeding dangerous', '2007'],
  ['4566', 'bleeding 34 weeks', '2018'],
  ['4565', 'bb-väskan', '2201'],
  ['6463', 'bolsa hospital', '2201'],
  ['5843', 'अस्पताल बैग', '2201'],
  ['6464', 'ব্যাগ', '2201'],
])(
  'whoever searches channel %s for "%s" sees the article that helps at once',
  async (channel, word, id) => {
    const response = await getResponse(
      content,
      new Request(`${RESOURCES_URL}?filter[channels]=${channel}&query=${encodeURIComponent(word)}`),
    );
    const { data } = (await response?.json()) as { data: { id: string }[] };
    expect(data.slice(0, 3).map((article) => article.id)).toContain(id);
  },
);
