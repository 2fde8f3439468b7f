import { useState } from 'react';
import { Caption, CategoryPicker, Divider, GridRow, HorizontalPager, Image, ImageBackground, ListView, PageIndicators, Row, Subtitle, Text, Tile, Title, View } from '@mavlin/ui';
import { sky } from './content';
import { Section } from './Section';

interface Story { id: string; title: string; month: string }
const MONTHS = ['May', 'April', 'March', 'February'];
const stories = (count: number): Story[] => Array.from({ length: count }, (_, place) => ({ id: `story ${place}`, title: `Story ${place + 1}`, month: MONTHS[Math.floor(place / 10)] ?? 'Earlier' }));
const picture = { uri: sky };
const categories = ['For you', 'Sleep', 'Food', 'Your body', 'Your baby', 'Together'].map((name) => ({ id: name, name }));

const renderRow = ({ title, month }: Story) => (
  <View>
    <Row><Image styleName="small rounded-corners" source={picture} /><View styleName="flexible"><Subtitle>{title}</Subtitle><Caption>{month}</Caption></View></Row>
    <Divider styleName="line" />
  </View>
);
const renderCell = ({ id, title }: Story) => <Tile key={id}><Image styleName="medium-wide" source={picture} /><View styleName="content"><Subtitle>{title}</Subtitle></View></Tile>;

/** A list that loads as the app's own ones do: twenty rows at a time, each time after a second. */
function Stories() {
  const [count, setCount] = useState(20);
  const [loading, setLoading] = useState(false);
  const load = (next: number) => {
    setLoading(true);
    setTimeout(() => { setCount(next); setLoading(false); }, 1000);
  };
  return (
    <ListView
      data={stories(count)}
      renderRow={renderRow}
      getSectionId={({ month }) => month}
      renderSectionHeader={(month) => <Divider styleName="section-header"><Caption>{month}</Caption></Divider>}
      hasFeaturedItem
      renderFeaturedItem={({ title }) => <ImageBackground styleName="large-wide" source={picture}><Tile styleName="text-centric clear fill-parent"><Title styleName="bright">{title}</Title></Tile></ImageBackground>}
      loading={loading}
      onRefresh={() => { load(20); }}
      onLoadMore={() => { load(count + 20); }}
    />
  );
}

export function ListsPage() {
  const [category, setCategory] = useState(categories[0]);
  return (
    <>
      <Section title="CategoryPicker"><CategoryPicker categories={categories} selectedCategory={category} onCategorySelected={setCategory} /></Section>
      <Section title="ListView"><View style={{ height: 480 }}><Stories /></View></Section>
      <Section title="ListView, nothing in it"><ListView data={[]} renderRow={renderRow} emptyListTitle="No stories yet" emptyListMessage="Come back tomorrow: there is something new every day." /></Section>
      <Section title="ListView, sideways"><ListView horizontal showsHorizontalScrollIndicator={false} data={stories(12)} renderRow={({ title }) => <View styleName="md-gutter"><Text>{title}</Text></View>} /></Section>
      <Section title="HorizontalPager, PageIndicators">
        <HorizontalPager
          aria-label="Pictures"
          data={stories(4)}
          renderPage={({ title }) => <ImageBackground styleName="large-banner" source={picture}><Tile styleName="text-centric clear fill-parent"><Title styleName="bright">{title}</Title></Tile></ImageBackground>}
          renderOverlay={(pages, activeIndex) => <PageIndicators styleName="overlay-bottom" count={pages.length} activeIndex={activeIndex} />}
        />
      </Section>
      <Section title="GridRow">{GridRow.groupByRows(stories(5), 2).map((row, place) => <GridRow key={place} columns={2}>{row.map(renderCell)}</GridRow>)}</Section>
    </>
  );
}
