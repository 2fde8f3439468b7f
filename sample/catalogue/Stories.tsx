import { useState } from 'react';
import {
  Caption,
  Divider,
  Image,
  ImageBackground,
  ListView,
  Row,
  Subtitle,
  Tile,
  Title,
  View,
} from '@mavlin/ui';
import { sky } from './content';

interface Story {
  id: string;
  title: string;
  month: string;
}

const MONTHS = ['May', 'April', 'March', 'February'];
const PICTURE = { uri: sky };
const PAGE = 20;

const stories = Array.from({ length: 200 }, (_, index): Story => ({
  id: String(index),
  title: `Story ${index + 1}`,
  month: MONTHS[Math.floor(index / 10)] ?? 'Earlier',
}));

const renderRow = ({ title, month }: Story) => (
  <View>
    <Row>
      <Image styleName="small rounded-corners" source={PICTURE} />
      <View styleName="flexible">
        <Subtitle>{title}</Subtitle>
        <Caption>{month}</Caption>
      </View>
    </Row>
    <Divider styleName="line" />
  </View>
);

const renderFeaturedItem = ({ title }: Story) => (
  <ImageBackground styleName="large-wide" source={PICTURE}>
    <Tile>
      <Title>{title}</Title>
    </Tile>
  </ImageBackground>
);

const renderSectionHeader = (month: string) => (
  <Divider styleName="section-header">
    <Caption>{month}</Caption>
  </Divider>
);

/** A list that reloads when it is pulled down, and loads more at its end. */
export function Stories() {
  const [count, setCount] = useState(PAGE);
  const [loading, setLoading] = useState(false);

  const load = (next: number) => {
    setLoading(true);

    setTimeout(() => {
      setCount(next);
      setLoading(false);
    }, 1000);
  };

  return (
    <ListView
      data={stories.slice(0, count)}
      renderRow={renderRow}
      getSectionId={({ month }) => month}
      renderSectionHeader={renderSectionHeader}
      hasFeaturedItem
      renderFeaturedItem={renderFeaturedItem}
      loading={loading}
      onRefresh={() => load(PAGE)}
      onLoadMore={() => load(count + PAGE)}
    />
  );
}
