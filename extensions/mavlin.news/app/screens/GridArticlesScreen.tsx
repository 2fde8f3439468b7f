import type { ReactNode } from 'react';
import { GridArticleView } from '../components/articleViews';
import type { Article } from '../state';
import { ArticlesScreen } from './ArticlesScreen';

/** The articles in two columns. */
export class GridArticlesScreen extends ArticlesScreen {
  override getListProps() {
    return { columns: 2 };
  }

  override renderRow(article: Article): ReactNode {
    return <GridArticleView {...this.getViewProps(article)} />;
  }
}
