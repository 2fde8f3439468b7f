import { useState } from 'react';
import {
  Button,
  DateTimePicker,
  EmptyStateView,
  FormGroup,
  Icon,
  iconNames,
  Row,
  ShareButton,
  Slider,
  Spinner,
  Subtitle,
  Switch,
  Text,
  TextInput,
  View,
  Caption,
} from '@mavlin/ui';
import { Samples, Section } from './Section';

const BUTTONS = [
  '',
  'secondary',
  'confirmation',
  'clear',
  'clear tight',
  'stacked',
  'muted',
  'no-border',
  'full-width',
];

function Fields() {
  const [name, setName] = useState('');
  return (
    <View styleName="solid md-gutter">
      <FormGroup>
        <Caption>Name</Caption>
        <TextInput
          aria-label="Name"
          value={name}
          onChangeText={setName}
          placeholder="What may we call you?"
        />
      </FormGroup>
      <FormGroup>
        <Caption>E-mail</Caption>
        <TextInput
          aria-label="E-mail"
          defaultValue="anna@"
          errorMessage="This is no e-mail address yet."
          animate
        />
      </FormGroup>
      <FormGroup>
        <Caption>Message</Caption>
        <TextInput
          aria-label="Message"
          multiline
          numberOfLines={3}
          placeholder="Tell the others how you are"
        />
      </FormGroup>
    </View>
  );
}

export function ControlsPage() {
  const [on, setOn] = useState(true);
  const [place, setPlace] = useState(0.4);
  const [time, setTime] = useState(() => new Date(2026, 2, 5, 8));
  return (
    <>
      <Section title="Button">
        <Samples>
          {BUTTONS.map((names) => (
            <Button key={names} styleName={names} onPress={() => undefined}>
              <Icon name="add-event" />
              <Text>{names || 'Button'}</Text>
            </Button>
          ))}
          <Button disabled>
            <Text>disabled</Text>
          </Button>
          <ShareButton styleName="clear" title="A story" url="https://nuvelle.example" />
        </Samples>
      </Section>
      <Section title="TextInput, FormGroup">
        <Fields />
      </Section>
      <Section title="Switch, Slider, Spinner">
        <Row>
          <View styleName="flexible">
            <Subtitle>Tell me about new stories</Subtitle>
            <Caption>At most once a day</Caption>
          </View>
          <Switch aria-label="New stories" value={on} onValueChange={setOn} />
        </Row>
        <Row>
          <Text styleName="flexible">At night</Text>
          <Switch aria-label="At night" value={!on} onValueChange={() => setOn(!on)} />
        </Row>
        <Row>
          <Text styleName="flexible">Not yet</Text>
          <Switch aria-label="Not yet" disabled />
        </Row>
        <View styleName="solid md-gutter-horizontal">
          <Slider aria-label="Place in the story" value={place} onValueChange={setPlace} />
        </View>
        <Spinner styleName="md-gutter" />
      </Section>
      <Section title="DateTimePicker">
        <View styleName="solid md-gutter">
          <DateTimePicker
            aria-label="Wake me"
            value={time}
            text={time.toLocaleTimeString()}
            onValueChanged={setTime}
          />
        </View>
        <View styleName="solid md-gutter">
          <DateTimePicker
            aria-label="Remind me"
            mode="datetime"
            value={time}
            text={time.toLocaleString()}
            onValueChanged={setTime}
          />
        </View>
      </Section>
      <Section title="EmptyStateView">
        <View styleName="paper">
          <EmptyStateView
            icon="refresh"
            message="Something went wrong on our side."
            onRetry={() => undefined}
            retryButtonTitle="TRY AGAIN"
          />
        </View>
      </Section>
      <Section title="Icon">
        <View styleName="solid md-gutter horizontal wrap">
          {iconNames.map((name) => (
            <View key={name} styleName="vertical h-center sm-gutter-vertical" style={{ width: 84 }}>
              <Icon name={name} />
              <Caption styleName="centered">{name}</Caption>
            </View>
          ))}
        </View>
      </Section>
    </>
  );
}
