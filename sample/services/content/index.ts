import { oddArticles, oddCategories } from '../../articles/oddArticles';
import {
  contentIn,
  getCategories,
  withSources,
  type Article,
  type Content,
  type Deal,
  type Item,
} from '../../content';
import { addressOf } from '../../hosts';
import { oddPages } from '../../pages/oddPages';
import { at, document } from '../../service';
import { toDealResource } from './dealResource';
import { contentLanguageOf } from './language';
import { select } from './select';
import { toResource } from './toResource';

const cms = at('cms');

const odd: Readonly<Record<string, readonly Item[]>> = {
  'mavlin.news.articles': oddArticles,
  'mavlin.page.Page': oddPages,
};

/** An item in her language. Whoever reads it may still search for it in English. */
function translate(item: Item, text: Partial<Article> = {}): Item & Partial<Article> {
  const { keywords } = item as Partial<Article>;
  if (!keywords || !text.keywords) return { ...item, ...text };
  return { ...item, ...text, keywords: `${text.keywords}, ${keywords}` };
}

/**
 * What has not been translated is left out: nobody is sent to a text that she may not understand.
 */
export async function itemsOf(type: string, language = 'en'): Promise<readonly Item[]> {
  const [english, own] = await Promise.all([contentIn.en(), contentIn[language]?.()]);
  const all = english[type as keyof Content] ?? [];
  const texts = new Map((own?.[type as keyof Content] ?? all).map((item) => [item.id, item]));
  const items = all
    .filter(({ id }) => texts.has(id))
    .map((item) => translate(item, texts.get(item.id)));

  return [...items, ...(odd[type] ?? [])];
}

/** Articles also stand on the web site, and end with their sources. */
function asRead(type: string, item: Item, language: string): Item & { link?: string } {
  if (type !== 'mavlin.news.articles') return item;
  const link = `${addressOf('www')}/articles/${item.id}?language=${language}`;
  return { link, ...withSources(item as Article, language) };
}

/** The platform's content service: a tree of categories, and the items in them. */
export const content = [
  cms.get('/v1/apps/:appId/categories/', async ({ request }) => {
    const parent = new URL(request.url).searchParams.get('filter[parent]');
    return document(
      [...(await getCategories()), ...oddCategories]
        .filter((category) => category.parent === parent)
        .map(({ id, name, holds }) => ({
          type: 'mavlin.core.categories',
          id,
          attributes: { name },
          relationships: { schema: { data: { type: 'mavlin.core.schemas', id: holds } } },
        })),
    );
  }),

  cms.get('/v1/apps/:appId/resources/:type', async ({ request, params }) => {
    const address = new URL(request.url);
    const language = await contentLanguageOf(request);
    const { type = '' } = params;
    const { items, next } = select(await itemsOf(type, language), address, await getCategories());
    const resources =
      type === 'mavlin.deals.deals'
        ? await Promise.all(
            (items as readonly Deal[]).map(async (deal) =>
              toDealResource(deal, await itemsOf('mavlin.places.places', language)),
            ),
          )
        : items.map((item) => toResource(type, asRead(type, item, language)));

    return document(
      resources.map(({ resource }) => resource),
      { included: resources.flatMap(({ included }) => included), links: { next } },
    );
  }),
];
