import { useState } from 'react';
import { windowSize } from '@mavlin/device';
import { StyleProvider, variableResolver, type ThemeVariables } from '@mavlin/theme';
import { Button, Panels, Screen, ScrollDriverProvider, ScrollView, Text, View } from '@mavlin/ui';
import { getTheme, themeResources } from 'mavlin.brisane-theme';
import { ControlsPage } from './ControlsPage';
import { ListsPage } from './ListsPage';
import { PanelsPage } from './PanelsPage';
import { PicturesPage } from './PicturesPage';
import { TextPage } from './TextPage';

const pages = {
  Texts: TextPage,
  Pictures: PicturesPage,
  Controls: ControlsPage,
  Lists: ListsPage,
  Panels: PanelsPage,
};

type Name = keyof typeof pages;

function createTheme(name: string) {
  const named = themeResources.find((theme) => theme.attributes?.['name'] === name);
  const { attributes } = named ?? themeResources[0]!;
  const { variables } = (attributes as { settings: { variables: ThemeVariables } }).settings;
  variableResolver.setVariables({ ...variables, sizes: { window: windowSize } });
  return getTheme();
}

/**
 * Every component of the kit with its variants, in the theme of that name: open the app with
 * ?catalogue=<name>.
 */
export function Catalogue({ theme }: { theme: string }) {
  const [sheet] = useState(() => createTheme(theme));
  const [name, setName] = useState<Name>('Texts');
  const Page = pages[name];
  return (
    <StyleProvider style={sheet}>
      <Screen>
        <View styleName="horizontal paper">
          {(Object.keys(pages) as Name[]).map((one) => (
            <Button key={one} styleName="clear flexible" onPress={() => setName(one)}>
              <Text styleName={one === name ? 'bold' : 'muted'}>{one}</Text>
            </Button>
          ))}
        </View>
        <ScrollDriverProvider key={name}>
          <ScrollView>
            <Page />
          </ScrollView>
        </ScrollDriverProvider>
      </Screen>
      <Panels />
    </StyleProvider>
  );
}
