import { getRouteParams, type ScreenProps } from '@mavlin/core';
import {
  Button,
  Row,
  Screen,
  ScrollView,
  Subtitle,
  Text,
  TextInput,
  Title,
  View,
} from '@mavlin/ui';
import { closeModal, openInModal, push, type RouteParams } from 'mavlin.navigation';

const DAYS = Array.from({ length: 60 }, (_, day) => `Day ${day + 1}`);
const ROW = { gap: 8 };

interface PlainProps {
  title: string;
  next: () => void;
  over: () => void;
  close: () => void;
}

/** A title, a field, a long list, and the ways on. */
export const Plain = ({ title, next, over, close }: PlainProps) => (
  <Screen styleName="paper">
    <ScrollView>
      <View styleName="md-gutter">
        <Title>{title}</Title>
        <TextInput aria-label="Note" placeholder="A note" />
      </View>
      <View styleName="horizontal wrap md-gutter-horizontal" style={ROW}>
        <Button onPress={next}>
          <Text>Next screen</Text>
        </Button>
        <Button styleName="secondary" onPress={over}>
          <Text>Over the app</Text>
        </Button>
        <Button styleName="clear" onPress={close}>
          <Text>Back to the start</Text>
        </Button>
      </View>
      {DAYS.map((day) => (
        <Row key={day}>
          <Subtitle>{day}</Subtitle>
        </Row>
      ))}
    </ScrollView>
  </Screen>
);

interface PlainParams extends RouteParams {
  step?: number;
}

declare module '@mavlin/core' {
  interface Screens {
    'sample.walk.NextScreen': { step: number };
  }
}

export function PlainScreen(props: ScreenProps) {
  const { step = 1, shortcut } = getRouteParams<PlainParams>(props);
  const further = { step: step + 1 };

  return (
    <Plain
      title={`Screen ${step}${shortcut ? ` of ${shortcut.title}` : ''}`}
      next={() => {
        push(props.navigation, 'sample.walk.NextScreen', further);
      }}
      over={() => {
        openInModal('sample.walk.NextScreen', further);
      }}
      close={closeModal}
    />
  );
}

let isBroken = true;

function fail(): never {
  setTimeout(() => {
    isBroken = false;
  }, 500);

  throw new Error('This screen is broken on purpose.');
}

/** Throws while it renders, until half a second after the first time. */
export const BrokenScreen = (props: ScreenProps) =>
  isBroken ? fail() : <PlainScreen {...props} />;
