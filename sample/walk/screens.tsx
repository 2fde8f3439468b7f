import { getRouteParams, type ScreenProps } from '@mavlin/core';
import { Button, Row, Screen, ScrollView, Subtitle, Text, TextInput, Title, View } from '@mavlin/ui';
import { closeModal, openInModal, push, type RouteParams } from 'mavlin.navigation';

const DAYS = Array.from({ length: 60 }, (_, day) => `Day ${day + 1}`);

interface PlainParams extends RouteParams { step?: number }

const ROW = { gap: 8 };

/** A title, a field, a long list, and the ways on. */
export function PlainScreen(props: ScreenProps) {
  const { step = 1, shortcut } = getRouteParams<PlainParams>(props);
  const next = { step: step + 1 };
  return (
    <Screen styleName="paper">
      <ScrollView>
        <View styleName="md-gutter">
          <Title>{`Screen ${step}${shortcut ? ` of ${shortcut.title}` : ''}`}</Title>
          <TextInput aria-label="Note" placeholder="A note" />
        </View>
        <View styleName="horizontal wrap md-gutter-horizontal" style={ROW}>
          <Button onPress={() => { push(props.navigation, 'sample.walk.NextScreen', next); }}><Text>Next screen</Text></Button>
          <Button styleName="secondary" onPress={() => { openInModal('sample.walk.NextScreen', next); }}><Text>Over the app</Text></Button>
          <Button styleName="clear" onPress={closeModal}><Text>Back to the start</Text></Button>
        </View>
        {DAYS.map((day) => <Row key={day}><Subtitle>{day}</Subtitle></Row>)}
      </ScrollView>
    </Screen>
  );
}

let isBroken = true;

function fail(): never {
  setTimeout(() => { isBroken = false; }, 500);
  throw new Error('This screen is broken on purpose.');
}

/** Fails, and is well again half a second later. */
export const BrokenScreen = (props: ScreenProps) => (isBroken ? fail() : <PlainScreen {...props} />);
