import { useState } from 'react';
import { alert, share } from '@mavlin/device';
import {
  ActionSheet, Button, Caption, Card, CategoryPicker, DropDownMenu, GridRow, HorizontalPager, ImageBackground, PageIndicators, Subtitle, Text, Tile, Title, Toast, View,
} from '@mavlin/ui';
import { sky } from './content';
import { Section } from './Section';

const categories = ['All', 'Pregnancy', 'Birth', 'First weeks', 'Sleep', 'Food'].map((name, place) => ({ id: String(place), name }));
const stories = ['Skin to skin', 'Tea for two', 'A walk in the rain', 'Who helps at night?', 'The first bath'];
const pages = ['One', 'Two', 'Three'];

const ask = () => { alert('Delete this story?', 'It is gone for good then.', [{ text: 'Keep it', style: 'cancel' }, { text: 'Delete', style: 'destructive' }]); };

export function ListsPage() {
  const [category, setCategory] = useState(categories[0]!);
  const [open, setOpen] = useState(false);
  return (
    <>
      <Section title="CategoryPicker, DropDownMenu">
        <CategoryPicker categories={categories} selectedCategory={category} onCategorySelected={setCategory} />
        <DropDownMenu styleName="horizontal" options={categories} titleProperty="name" valueProperty="id" selectedOption={category} showSelectedOption onOptionSelected={setCategory} />
      </Section>
      <Section title="HorizontalPager, PageIndicators">
        <HorizontalPager
          data={pages}
          renderPage={(page) => <ImageBackground styleName="large-banner placeholder" source={{ uri: sky }}><Tile><Title>{page}</Title></Tile></ImageBackground>}
          renderOverlay={(data, active) => <PageIndicators styleName="overlay-bottom" count={data.length} activeIndex={active} />}
        />
      </Section>
      <Section title="GridRow">
        {GridRow.groupByRows(stories, 2).map((row) => (
          <GridRow key={row[0]} columns={2}>
            {row.map((title) => <Card key={title}><View styleName="content"><Subtitle>{title}</Subtitle><Caption>Yesterday</Caption></View></Card>)}
          </GridRow>
        ))}
      </Section>
      <Section title="ActionSheet, alert, share, Toast">
        <View styleName="solid md-gutter horizontal wrap">
          <Button styleName="sm-gutter" onPress={() => { setOpen(true); }}><Text>Sheet</Text></Button>
          <Button styleName="sm-gutter" onPress={ask}><Text>Alert</Text></Button>
          <Button styleName="sm-gutter" onPress={() => { share({ title: 'Skin to skin', url: 'https://nuvelle.example/1' }); }}><Text>Share</Text></Button>
          <Button styleName="sm-gutter" onPress={() => { Toast.showSuccess({ title: 'Saved', message: 'You find it under your favourites.' }); }}><Text>Toast</Text></Button>
        </View>
        <ActionSheet
          active={open}
          onDismiss={() => { setOpen(false); }}
          confirmOptions={[{ title: 'Take a photo' }, { title: 'Choose from your photos' }]}
          cancelOptions={[{ title: 'Cancel' }]}
        />
      </Section>
    </>
  );
}
