import type { ReactNode } from 'react';
import { connectStyle } from '@mavlin/theme';
import { GridRow } from '@mavlin/ui';
import { connect } from 'react-redux';
import { GridArticleView } from '../components/articleViews';
import { ext } from '../ext';
import type { Article } from '../state';
import { ArticlesScreen, mapDispatchToProps, mapStateToProps } from './ArticlesScreen';

const COLUMNS = 2;
type Row = readonly Article[];

/** The articles in two columns; a featured one fills the first row. */
export class GridArticlesScreen extends ArticlesScreen {
  private rows: { of?: readonly Article[]; hasFeaturedItem?: boolean; grouped: readonly Row[] } = { grouped: [] };

  /** The same rows as long as the list is the same, so that none is drawn again for nothing. */
  private groupByRows(articles: readonly Article[]): readonly Row[] {
    const { hasFeaturedItem } = this.props.screenSettings;
    if (this.rows.of !== articles || this.rows.hasFeaturedItem !== hasFeaturedItem) {
      const spanOf = (article: Article) => (hasFeaturedItem && article === articles[0] ? COLUMNS : 1);
      this.rows = { of: articles, hasFeaturedItem, grouped: GridRow.groupByRows(articles, COLUMNS, spanOf) };
    }
    return this.rows.grouped;
  }

  override renderFeaturedItem(row?: unknown): ReactNode {
    return super.renderFeaturedItem((row as Row | undefined)?.[0]);
  }

  override renderRow(row: unknown): ReactNode {
    return (
      <GridRow columns={COLUMNS}>
        {(row as Row).map((article) => <GridArticleView key={article.id} {...this.getViewProps(article)} />)}
      </GridRow>
    );
  }

  override renderData(articles: readonly Article[]): ReactNode {
    // The list below deals with rows in place of articles; the two methods above take them apart again.
    return super.renderData(this.groupByRows(articles) as unknown as readonly Article[]);
  }
}

export const ConnectedGridArticlesScreen = connect(mapStateToProps, mapDispatchToProps)(connectStyle(ext('ArticlesScreen'))(GridArticlesScreen));
