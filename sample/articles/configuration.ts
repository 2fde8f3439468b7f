import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';
import { configuration } from 'mavlin.application';
import { ODD_ARTICLES } from './oddArticles';

const SHORTCUTS = 'mavlin.core.shortcuts';
const LIST = 'mavlin.navigation.List';
const UNBORN_CHILD = '2536399';

interface Form {
  /** Of `mavlin.news`: the screens of the list and of the article. */
  list: string;
  details?: string;
  listType?: string;
  hasFeaturedItem?: boolean;
  categoryPickerType?: string;
  disableUppercasing?: boolean;
  category?: string;
}

/** Every way to show articles, by the title of its shortcut. */
const forms: Readonly<Record<string, Form>> = {
  'compact list': { list: 'CompactListArticlesScreen', listType: 'compact-list' },
  'compact list, first featured': { list: 'FeaturedCompactListArticlesScreen', listType: 'compact-list', hasFeaturedItem: true, details: 'SolidNavbarMediumArticleDetailsScreen' },
  'medium list': { list: 'MediumListArticlesScreen', listType: 'medium-list', categoryPickerType: 'horizontalList', disableUppercasing: true },
  'large list': { list: 'LargeListArticlesScreen', listType: 'large-list', details: 'LargeArticleDetailsScreen', categoryPickerType: 'navBarDropdown' },
  'tile list': { list: 'TileListArticlesScreen', listType: 'tile-list', details: 'ExternalUrlArticleDetailsScreen' },
  'two columns': { list: 'FixedGridArticlesScreen', listType: 'fixed-grid' },
  'two columns, first featured': { list: 'FixedGridArticlesScreen', listType: 'fixed-grid', hasFeaturedItem: true },
  'one, two, two': { list: 'Grid122ArticlesScreen' },
  'one, two, two, first featured': { list: 'FeaturedGrid122ArticlesScreen', hasFeaturedItem: true },
  search: { list: 'ArticlesSearchScreen', listType: 'compact-list' },
  'odd articles': { list: 'CompactListArticlesScreen', listType: 'compact-list', category: ODD_ARTICLES },
};

const idAt = (place: number | string): string => String(place).padEnd(24, '0');
const refer = ({ type, id }: Resource) => ({ type, id });

const shortcut = (id: string, attributes: object, children: readonly Resource[] = []): Resource => ({
  type: SHORTCUTS, id, attributes: { action: null, settings: {}, ...attributes }, relationships: { children: { data: children.map(refer) } },
});

const articles = (title: string, { list, details = 'ClearNavbarMediumArticleDetailsScreen', category = UNBORN_CHILD, ...settings }: Form, id: string) => shortcut(id, {
  canonicalName: 'mavlin.news.news-shortcut',
  title,
  screen: 'mavlin.news.ArticlesScreen',
  screens: [
    { canonicalType: 'mavlin.news.ArticlesScreen', canonicalName: `mavlin.news.${list}`, settings },
    { canonicalType: 'mavlin.news.ArticleDetailsScreen', canonicalName: `mavlin.news.${details}`, settings: { navigationBarStyle: details.startsWith('Clear') ? 'clear' : 'solid' } },
  ],
  settings: { parentCategory: { type: 'mavlin.core.categories', id: category }, sortField: 'manual', sortOrder: 'ascending' },
});

/** The app's own configuration with other shortcuts: articles in every form. */
export function createArticlesConfiguration(): ResourceDocument {
  const all = Object.entries(forms).map(([title, form], place) => articles(title, form, idAt(place + 10)));
  const tabs = ['compact list', 'medium list'].map((title, place) => articles(`${title} in a tab`, forms[title]!, idAt(place + 30)));
  const inTabs = shortcut(idAt(50), {
    canonicalName: 'mavlin.sub-navigation.IconGrid', title: 'top tabs', screen: 'mavlin.sub-navigation.IconGrid',
    screens: [{ canonicalType: 'mavlin.sub-navigation.IconGrid', canonicalName: 'mavlin.sub-navigation.TabList' }],
  }, tabs);
  const root = shortcut(idAt(90), { canonicalName: LIST, title: 'Articles', screens: [{ canonicalType: LIST, canonicalName: LIST, settings: { showText: true } }] }, [...all, inTabs]);
  return {
    data: { ...configuration.data, relationships: { ...configuration.data.relationships, navigation: { data: [refer(root)] } } },
    included: [...configuration.included.filter(({ type }) => type !== SHORTCUTS), root, ...all, inTabs, ...tabs],
  };
}
