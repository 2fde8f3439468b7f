import type { ReactNode } from 'react';
import type { ListViewProps } from '@mavlin/ui';
import { composeNavigationStyles, navigateTo } from 'mavlin.navigation';
import { FeaturedArticleView, GridArticleView, ListArticleView, type Article } from 'mavlin.news';
import { getLeadImageUrl, RssListScreen, type RssItem, type RssListScreenProps } from 'mavlin.rss';
import { NEWS_COLLECTION_TAG, RSS_NEWS_SCHEMA } from '../ext';

const articles = new WeakMap<RssItem, Article>();

/** An item as the rows of articles take it; the same one each time. */
function articleOf(item: RssItem): Article {
  let article = articles.get(item);
  if (!article) {
    articles.set(
      item,
      (article = {
        ...item,
        title: item.title ?? '',
        image: { url: getLeadImageUrl(item) },
      } as Article),
    );
  }

  return article;
}

/** The articles of one feed, one below the other. */
export class ArticlesListScreen extends RssListScreen {
  constructor(props: RssListScreenProps) {
    super(props);
    this.state = { ...this.state, schema: RSS_NEWS_SCHEMA, tag: NEWS_COLLECTION_TAG };
  }

  openArticle({ id }: Pick<RssItem, 'id'>): void {
    const { data, feedUrl, detailsScreen = '' } = this.props;
    const place = data.findIndex((item) => item.id === id);
    const article = data[place];
    if (!article) return;
    const nextArticle = data[place + 1];
    navigateTo(detailsScreen, {
      id,
      article,
      feedUrl,
      nextArticle,
      openArticle: this.openArticle,
      analyticsPayload: { itemId: id, itemName: article.title },
    });
  }

  override renderFeaturedItem(item: RssItem): ReactNode {
    return <FeaturedArticleView article={articleOf(item)} onPress={this.openArticle} />;
  }

  override renderRow(item: RssItem): ReactNode {
    return (
      <ListArticleView article={articleOf(item)} disableUppercasing onPress={this.openArticle} />
    );
  }
}

/** Two articles in a row; a featured one has a row of its own. */
export class ArticlesGridScreen extends ArticlesListScreen {
  override componentDidMount(): void {
    this.props.navigation?.setOptions(composeNavigationStyles(['featured']));
    super.componentDidMount();
  }

  override getListProps(): Partial<ListViewProps<RssItem>> {
    return { columns: 2 };
  }

  override renderRow(item: RssItem): ReactNode {
    return (
      <GridArticleView article={articleOf(item)} disableUppercasing onPress={this.openArticle} />
    );
  }
}
