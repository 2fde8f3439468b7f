import { oddArticles, oddCategories } from '../../articles/oddArticles';
import { categories, contentIn, type Content, type Item } from '../../content';
import { addressOf } from '../../hosts';
import { oddPages } from '../../pages/oddPages';
import { at, document } from '../../service';
import { select } from './select';
import { toResource } from './toResource';

const cms = at('cms');
const odd: Readonly<Record<string, readonly Item[]>> = { 'mavlin.news.articles': oddArticles, 'mavlin.page.Page': oddPages };
// Searches and related articles name no channel: they come in the language that was asked for last.
let language = 'en';

async function languageOf(channel: string): Promise<string> {
  const { configuration } = await import('mavlin.application');
  const i18n = configuration.included.find(({ id }) => id === 'mavlin.i18n')?.attributes?.['settings'] as { channels?: Record<string, number> } | undefined;
  return Object.entries(i18n?.channels ?? {}).find(([, id]) => String(id) === channel)?.[0] ?? 'en';
}

async function itemsOf(type: string): Promise<readonly Item[]> {
  const [english, own] = await Promise.all([contentIn.en(), contentIn[language]?.()]);
  const texts = new Map(own?.[type as keyof Content]?.map((item) => [item.id, item]));
  const onTheWeb = ({ id }: Item) => type === 'mavlin.news.articles' && { link: `${addressOf('www')}/articles/${id}` };
  const items = (english[type as keyof Content] ?? []).map((item) => ({ ...item, ...onTheWeb(item), ...texts.get(item.id) }));
  return [...items, ...(odd[type] ?? [])];
}

/** The platform's content service: a tree of categories, and the items in them. */
export const content = [
  cms.get('/v1/apps/:appId/categories/', ({ request }) => {
    const parent = new URL(request.url).searchParams.get('filter[parent]');
    return document([...categories, ...oddCategories].filter((category) => category.parent === parent).map(({ id, name, holds }) => ({
      type: 'mavlin.core.categories',
      id,
      attributes: { name },
      relationships: { schema: { data: { type: 'mavlin.core.schemas', id: holds } } },
    })));
  }),

  cms.get('/v1/apps/:appId/resources/:type/', async ({ request, params }) => {
    const address = new URL(request.url), channel = address.searchParams.get('filter[channels]');
    if (channel) language = await languageOf(channel);
    const { type = '' } = params;
    const { items, next } = select(await itemsOf(type), address);
    const resources = items.map((item) => toResource(type, item));
    return document(resources.map(({ resource }) => resource), { included: resources.flatMap(({ included }) => included), links: { next } });
  }),
];
