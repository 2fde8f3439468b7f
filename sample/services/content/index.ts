import { oddArticles, oddCategories } from '../../articles/oddArticles';
import {
  contentIn,
  categoryNamesIn,
  getCategories,
  withSources,
  type Article,
  type Content,
  type Deal,
  type Item,
} from '../../content';
import { urlOf } from '../../hosts';
import { oddPages } from '../../pages/oddPages';
import { at, document } from '../../service';
import { toDealResource } from './dealResource';
import { contentLanguageOf, languageOf } from './language';
import { withPrices } from './prices';
import { select } from './select';
import { toResource } from './toResource';

const cms = at('cms');

const odd: Readonly<Record<string, readonly Item[]>> = {
  'mavlin.news.articles': oddArticles,
  'mavlin.page.Page': oddPages,
};

/** The items of a type that are translated into that language. The others are left out. */
export async function itemsOf(type: string, language = 'en'): Promise<readonly Item[]> {
  const [english, own] = await Promise.all([contentIn.en(), contentIn[language]?.()]);
  const all = english[type as keyof Content] ?? [];
  const texts = new Map((own?.[type as keyof Content] ?? all).map((item) => [item.id, item]));
  const items = all
    .filter(({ id }) => texts.has(id))
    .map((item) => ({ ...item, ...texts.get(item.id) }));

  return [...items, ...(odd[type] ?? [])];
}

const searched = new Map<string, Promise<readonly Item[]>>();

/** Gives the same list each time: the search keeps its index by the list. */
function itemsToSearch(type: string, language: string): Promise<readonly Item[]> {
  const key = `${type} ${language}`;
  const known = searched.get(key);
  if (known) return known;

  const items = itemsOf(type, language);
  searched.set(key, items);
  items.catch(() => searched.delete(key));
  return items;
}

/** An item as readers get it: articles with a link and their sources, others with their prices. */
function forReaders(type: string, item: Item, language: string): Item & { link?: string } {
  if (type !== 'mavlin.news.articles') return withPrices(item, language);
  const link = `${urlOf('www')}/articles/${item.id}?language=${language}`;
  return { link, ...withSources(item as Article, language) };
}

/** The platform's content service: a tree of categories, and the items in them. */
export const content = [
  cms.get('/v1/apps/:appId/categories/', async ({ request }) => {
    const parent = new URL(request.url).searchParams.get('filter[parent]');
    const translated = await categoryNamesIn[languageOf(request)]?.();
    return document(
      [...(await getCategories()), ...oddCategories]
        .filter((category) => category.parent === parent)
        .map(({ id, name, holds }) => ({
          type: 'mavlin.core.categories',
          id,
          attributes: { name: translated?.[id] ?? name },
          relationships: { schema: { data: { type: 'mavlin.core.schemas', id: holds } } },
        })),
    );
  }),

  cms.get('/v1/apps/:appId/resources/:type', async ({ request, params }) => {
    const url = new URL(request.url);
    const language = await contentLanguageOf(request);
    const { type = '' } = params;
    const getItems = url.searchParams.get('query') ? itemsToSearch : itemsOf;
    const { items, next } = await select(
      await getItems(type, language),
      url,
      await getCategories(),
      language,
    );
    const resources =
      type === 'mavlin.deals.deals'
        ? await Promise.all(
            (items as readonly Deal[]).map(async (deal) =>
              toDealResource(deal, await itemsOf('mavlin.places.places', language)),
            ),
          )
        : items.map((item) => toResource(type, forReaders(type, item, language)));

    return document(
      resources.map(({ resource }) => resource),
      { included: resources.flatMap(({ included }) => included), links: { next } },
    );
  }),
];
