import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import {
  Caption,
  Icon,
  Image,
  ListView,
  Spinner,
  Text,
  Title,
  TouchableOpacity,
  View,
  type ListStyle,
} from '@mavlin/ui';
import { imageSource } from 'mavlin.layouts';
import { ext } from '../ext';
import { getArticleTime } from '../services/article';
import type { Article } from '../state';

interface CardProps {
  article: Article;
  onPress: (article: Article) => void;
  style: {
    container?: Style;
    imageContainer?: Style;
    titleContainer?: Style;
    title?: Style;
    clockIcon?: Style;
  };
}

function PlainRelatedArticleView({ article, onPress, style }: CardProps) {
  const time = getArticleTime(article, {});
  return (
    <TouchableOpacity onPress={() => onPress(article)} style={style.container}>
      <Image source={imageSource(article.image?.url)} style={style.imageContainer} />
      <View style={style.titleContainer}>
        <Text numberOfLines={2} style={style.title}>
          {article.title}
        </Text>
        {!!time && (
          <View styleName="horizontal v-center">
            <Icon name="clock" style={style.clockIcon} />
            <Caption numberOfLines={1}>{time}</Caption>
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}

export const RelatedArticleView = connectStyle(ext('RelatedArticleView'))(PlainRelatedArticleView);

export interface RelatedArticlesProps {
  articles: readonly Article[];
  loading?: boolean;
  onPress: (article: Article) => void;
  style: { sectionTitle?: Style; relatedArticlesList?: ListStyle };
}

function PlainRelatedArticles({ articles, loading, onPress, style }: RelatedArticlesProps) {
  if (loading) return <Spinner />;
  if (!articles.length) return null;
  return (
    <View>
      <Title role="heading" style={style.sectionTitle}>
        {I18n.t(ext('relatedArticlesTitle'))}
      </Title>
      <ListView
        horizontal
        showsHorizontalScrollIndicator={false}
        data={articles}
        renderRow={(article) => <RelatedArticleView article={article} onPress={onPress} />}
        style={style.relatedArticlesList}
      />
    </View>
  );
}

/** A horizontal list of related articles. */
export const RelatedArticles = connectStyle(ext('RelatedArticles'))(PlainRelatedArticles);
