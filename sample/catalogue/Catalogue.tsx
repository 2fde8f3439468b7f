import { useState } from 'react';
import { Button, Screen, ScrollView, Text, View } from '@mavlin/ui';
import { ControlsPage } from './ControlsPage';
import { PicturesPage } from './PicturesPage';
import { TextPage } from './TextPage';

const pages = { Texts: TextPage, Pictures: PicturesPage, Controls: ControlsPage };
type Name = keyof typeof pages;

/** Every component of the kit with its variants, to be looked at in each theme. */
export function Catalogue() {
  const [name, setName] = useState<Name>('Texts');
  const Page = pages[name];
  return (
    <Screen>
      <View styleName="horizontal paper">
        {(Object.keys(pages) as Name[]).map((one) => (
          <Button key={one} styleName="clear flexible" onPress={() => setName(one)}><Text styleName={one === name ? 'bold' : 'muted'}>{one}</Text></Button>
        ))}
      </View>
      <ScrollView key={name}><Page /></ScrollView>
    </Screen>
  );
}
