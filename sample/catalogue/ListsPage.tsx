import { useState } from 'react';
import {
  Caption,
  Card,
  CategoryPicker,
  DropDownMenu,
  GridRow,
  HorizontalPager,
  ImageBackground,
  ListView,
  PageIndicators,
  Subtitle,
  Tile,
  Title,
  View,
} from '@mavlin/ui';
import { sky } from './content';
import { Section } from './Section';
import { Stories } from './Stories';

const categories = ['All', 'Pregnancy', 'Birth', 'First weeks', 'Sleep', 'Food'].map(
  (name, index) => ({ id: String(index), name }),
);

const stories = [
  'Skin to skin',
  'Tea for two',
  'A walk in the rain',
  'Who helps at night?',
  'The first bath',
];

const pages = ['One', 'Two', 'Three'];
const FRAME = { height: 480 };

export function ListsPage() {
  const [category, setCategory] = useState(categories[0]!);
  return (
    <>
      <Section title="CategoryPicker, DropDownMenu">
        <CategoryPicker
          categories={categories}
          selectedCategory={category}
          onCategorySelected={setCategory}
        />
        <DropDownMenu
          styleName="horizontal"
          options={categories}
          titleProperty="name"
          valueProperty="id"
          selectedOption={category}
          showSelectedOption
          onOptionSelected={setCategory}
        />
      </Section>
      <Section title="HorizontalPager, PageIndicators">
        <HorizontalPager
          data={pages}
          renderPage={(page) => (
            <ImageBackground styleName="large-banner placeholder" source={{ uri: sky }}>
              <Tile>
                <Title>{page}</Title>
              </Tile>
            </ImageBackground>
          )}
          renderOverlay={(data, active) => (
            <PageIndicators styleName="overlay-bottom" count={data.length} activeIndex={active} />
          )}
        />
      </Section>
      <Section title="ListView">
        <View style={FRAME}>
          <Stories />
        </View>
        <ListView
          data={[]}
          renderRow={() => null}
          emptyListTitle="No stories yet"
          emptyListMessage="Come back tomorrow: there is something new every day."
        />
      </Section>
      <Section title="GridRow">
        {GridRow.groupByRows(stories, 2).map((row) => (
          <GridRow key={row[0]} columns={2}>
            {row.map((title) => (
              <Card key={title} styleName="flexible">
                <View styleName="content">
                  <Subtitle>{title}</Subtitle>
                  <Caption>Yesterday</Caption>
                </View>
              </Card>
            ))}
          </GridRow>
        ))}
      </Section>
    </>
  );
}
