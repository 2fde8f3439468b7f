import { memo, type ReactNode } from 'react';
import { useTranslated } from '@mavlin/core';
import {
  Caption,
  Card,
  Divider,
  Image,
  ImageBackground,
  Row,
  Subtitle,
  Tile,
  Title,
  TouchableOpacity,
  View,
} from '@mavlin/ui';
import { imageSource, type RowViews } from 'mavlin.layouts';
import { getArticleTime, getArticleTitle, type ArticleDisplay } from '../services/article';
import type { Article } from '../state';

export interface ArticleViewProps extends ArticleDisplay {
  article: Article;
  onPress: (article: Article) => void;
}

interface Parts {
  title: string;
  time: ReactNode;
  picture: ReturnType<typeof imageSource>;
  author?: string;
}

/**
 * One article of a list. The whole of it is a button; `arrange` says how its parts stand together.
 */
const articleView = (arrange: (parts: Parts) => ReactNode) =>
  memo(function ArticleView({ article, onPress, ...display }: ArticleViewProps) {
    const time = useTranslated(() => getArticleTime(article, display));
    return (
      <TouchableOpacity styleName="flexible" onPress={() => onPress(article)}>
        {arrange({
          title: getArticleTitle(article, display),
          time: !!time && <Caption>{time}</Caption>,
          picture: imageSource(article.image?.url),
          author: article.author,
        })}
      </TouchableOpacity>
    );
  });

export const ListArticleView = articleView(({ picture, title, time }) => (
  <>
    <Row>
      <Image styleName="small rounded-corners placeholder" source={picture} />
      <View styleName="vertical flexible">
        <Subtitle numberOfLines={2}>{title}</Subtitle>
        {time}
      </View>
    </Row>
    <Divider styleName="line" />
  </>
));

export const MediumListArticleView = articleView(({ picture, title, time }) => (
  <View styleName="sm-gutter-horizontal sm-gutter-top">
    <Card styleName="horizontal">
      <Image styleName="medium-portrait placeholder" source={picture} />
      <View styleName="content pull-left space-between rounded-corners">
        <Subtitle numberOfLines={3}>{title}</Subtitle>
        <View styleName="horizontal stretch space-between v-center">{time}</View>
      </View>
    </Card>
  </View>
));

export const LargeListArticleView = articleView(({ picture, title, time }) => (
  <View styleName="md-gutter-bottom">
    <Image styleName="large-wide placeholder" source={picture} />
    <Row>
      <View styleName="vertical flexible">
        <Title numberOfLines={2}>{title}</Title>
        {time}
      </View>
    </Row>
  </View>
));

export const TileListArticleView = articleView(({ picture, title, time }) => (
  <>
    <ImageBackground styleName="large-banner placeholder" source={picture}>
      <Tile>
        <Title numberOfLines={3}>{title}</Title>
        {time}
      </Tile>
    </ImageBackground>
    <Divider styleName="line" />
  </>
));

/** The first article of a list that features it. */
export const FeaturedArticleView = articleView(({ picture, title, time, author }) => (
  <>
    <View styleName="sm-gutter featured">
      <ImageBackground styleName="featured rounded-corners placeholder" source={picture}>
        <Tile>
          <Title>{title}</Title>
          <View styleName="horizontal sm-gutter-top">
            {!!author && (
              <Caption styleName="collapsible md-gutter-right" numberOfLines={1}>
                {author}
              </Caption>
            )}
            {time}
          </View>
        </Tile>
      </ImageBackground>
    </View>
    <Divider styleName="line" />
  </>
));

/** One cell of the two-column grid. */
export const GridArticleView = articleView(({ picture, title, time }) => (
  <Card styleName="flexible">
    <Image styleName="medium-wide placeholder" source={picture} />
    <View styleName="flexible content space-between">
      <Subtitle numberOfLines={3} styleName="lg-gutter-bottom">
        {title}
      </Subtitle>
      <View styleName="horizontal">{time}</View>
    </View>
  </Card>
));

/** The rows of each list type. */
export const articleRows: RowViews<typeof ListArticleView> = {
  'compact-list': ListArticleView,
  'medium-list': MediumListArticleView,
  'large-list': LargeListArticleView,
  'tile-list': TileListArticleView,
};
