import type { ReactNode } from 'react';
import { connectStyle } from '@mavlin/theme';
import { Caption, Tile, Title, View } from '@mavlin/ui';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { titleOf } from '../services/article';
import { ArticleDetailsScreen, mapDispatchToProps, mapStateToProps, type ArticleDetailsScreenProps } from './ArticleDetailsScreen';

/** An article whose age is of no matter. */
export class MediumDetailsNoDateScreen<P extends ArticleDetailsScreenProps = ArticleDetailsScreenProps> extends ArticleDetailsScreen<P> {
  override renderHeader(): ReactNode {
    const { article, style } = this.props;
    return (
      <Tile styleName="text-centric md-gutter-top sm-gutter-bottom">
        <Title style={style?.['title']}>{titleOf(article ?? {}, this.params)}</Title>
        {!!article?.newsAuthor && (
          <View styleName="horizontal sm-gutter-top sm-gutter-bottom"><Caption numberOfLines={1}>{article.newsAuthor}</Caption></View>
        )}
      </Tile>
    );
  }
}

export const ConnectedMediumDetailsNoDateScreen = connect(mapStateToProps, mapDispatchToProps)(connectStyle(ext('ArticleDetailsScreen'))(MediumDetailsNoDateScreen));
