import type { ReactNode } from 'react';
import { Caption, Tile, Title, View } from '@mavlin/ui';
import { ArticleDetailsScreen, type ArticleDetailsScreenProps } from './ArticleDetailsScreen';

/** An article without its date. */
export class MediumDetailsNoDateScreen<
  P extends ArticleDetailsScreenProps = ArticleDetailsScreenProps,
> extends ArticleDetailsScreen<P> {
  override renderHeader(): ReactNode {
    const { article, style } = this.props;
    return (
      <Tile styleName="text-centric md-gutter-top sm-gutter-bottom">
        <Title style={style?.title}>{this.title}</Title>
        {!!article.newsAuthor && (
          <View styleName="horizontal sm-gutter-top sm-gutter-bottom">
            <Caption numberOfLines={1}>{article.newsAuthor}</Caption>
          </View>
        )}
      </Tile>
    );
  }
}
