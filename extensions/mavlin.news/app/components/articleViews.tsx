import { memo, type ReactNode } from 'react';
import { Caption, Card, Divider, Image, ImageBackground, Row, Subtitle, Tile, Title, TouchableOpacity, View } from '@mavlin/ui';
import { assets } from 'mavlin.layouts';
import { timeOf, titleOf, type ArticleDisplay } from '../services/article';
import type { Article } from '../state';

export interface ArticleViewProps extends ArticleDisplay {
  article: Article;
  onPress: (article: Article) => void;
}

interface Parts { source: { uri: string } | number; title: string; time: ReactNode; article: Article }

/** One article of a list: the whole of it is a button, `draw` arranges its parts. */
const articleView = (name: string, draw: (parts: Parts) => ReactNode) => {
  const View = memo(({ article, onPress, ...display }: ArticleViewProps) => {
    const url = article.image?.url;
    const time = timeOf(article, display);
    return (
      <TouchableOpacity onPress={() => { onPress(article); }} aria-label={article.title}>
        {draw({ article, source: url ? { uri: url } : assets.noImagePlaceholder, title: titleOf(article, display), time: !!time && <Caption>{time}</Caption> })}
      </TouchableOpacity>
    );
  });
  View.displayName = name;
  return View;
};

export const ListArticleView = articleView('ListArticleView', ({ source, title, time }) => (
  <>
    <Divider styleName="line" />
    <Row>
      <Image styleName="small rounded-corners placeholder" source={source} />
      <View styleName="vertical flexible">
        <Subtitle numberOfLines={2}>{title}</Subtitle>
        {time}
      </View>
    </Row>
    <Divider styleName="line" />
  </>
));

export const MediumListArticleView = articleView('MediumListArticleView', ({ source, title, time }) => (
  <Card styleName="horizontal">
    <Image styleName="medium-portrait rounded-corners placeholder" source={source} />
    <View styleName="content pull-left space-between rounded-corners">
      <Subtitle numberOfLines={3}>{title}</Subtitle>
      <View styleName="horizontal stretch space-between v-center">{time}</View>
    </View>
  </Card>
));

export const LargeListArticleView = articleView('LargeListArticleView', ({ source, title, time }) => (
  <View styleName="md-gutter-bottom">
    <Image styleName="large-wide placeholder" source={source} />
    <Row>
      <View styleName="vertical flexible">
        <Title numberOfLines={2}>{title}</Title>
        {time}
      </View>
    </Row>
  </View>
));

export const TileListArticleView = articleView('TileListArticleView', ({ source, title, time }) => (
  <>
    <ImageBackground styleName="large-banner placeholder" source={source}>
      <Tile>
        <Title numberOfLines={3}>{title}</Title>
        {time}
      </Tile>
    </ImageBackground>
    <Divider styleName="line" />
  </>
));

/** The first article of a list that features it. */
export const FeaturedArticleView = articleView('FeaturedArticleView', ({ article, source, title, time }) => (
  <>
    <View styleName="sm-gutter featured">
      <ImageBackground styleName="featured placeholder" source={source}>
        <Tile>
          <Title>{title}</Title>
          <View styleName="horizontal md-gutter-top">
            {!!article.author && <Caption styleName="collapsible md-gutter-right" numberOfLines={1}>{article.author}</Caption>}
            {time}
          </View>
        </Tile>
      </ImageBackground>
    </View>
    <Divider styleName="line" />
  </>
));

/** One cell of the two-column grid. */
export const GridArticleView = articleView('GridArticleView', ({ source, title, time }) => (
  <Card styleName="flexible">
    <Image styleName="medium-wide placeholder" source={source} />
    <View styleName="flexible content space-between">
      <Subtitle numberOfLines={3} styleName="lg-gutter-bottom">{title}</Subtitle>
      <View styleName="horizontal">{time}</View>
    </View>
  </Card>
));

const layoutItems = {
  'compact-list': ListArticleView,
  'medium-list': MediumListArticleView,
  'large-list': LargeListArticleView,
  'tile-list': TileListArticleView,
} as const;

/** The row view of a list type; the compact one for a type that there isn't. */
export const rowViewOf = (listType: string | undefined) => layoutItems[listType as keyof typeof layoutItems] ?? ListArticleView;
