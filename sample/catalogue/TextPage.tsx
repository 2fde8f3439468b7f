import {
  Caption,
  Heading,
  OldPrice,
  ScrollingText,
  SimpleHtml,
  Subtitle,
  Text,
  Title,
  View,
} from '@mavlin/ui';
import { article, languages } from './content';
import { Section } from './Section';

const WEIGHTS = [
  'regular',
  'bold',
  'muted',
  'secondary',
  'line-through',
  'centered',
  'form-error',
  'oval-highlight',
];

export const TextPage = () => (
  <>
    <Section title="Texts">
      <View styleName="solid md-gutter">
        <Heading>Heading: good morning, Anna</Heading>
        <Title styleName="sm-gutter-vertical">
          Title: week 24, as long as an ear of corn, and he can hear you
        </Title>
        <Subtitle>Subtitle: sleeping on your side</Subtitle>
        <Text>
          Text: from now on your baby hears your voice. Read aloud, sing, or just tell him about
          your day.
        </Text>
        <Caption>Caption: 3 hours ago</Caption>
        <OldPrice price="OldPrice: $20" />
        <ScrollingText>
          ScrollingText: the whole title of a story that is longer than its line
        </ScrollingText>
        {WEIGHTS.map((name) => (
          <Text key={name} styleName={`${name} sm-gutter-top`}>
            {name}
          </Text>
        ))}
      </View>
    </Section>
    <Section title="Languages">
      <View styleName="solid md-gutter">
        {languages.map((text) => (
          <Text key={text}>{text}</Text>
        ))}
        {languages.map((text) => (
          <Text key={text} styleName="bold">
            {text}
          </Text>
        ))}
      </View>
    </Section>
    <Section title="SimpleHtml">
      <View styleName="solid">
        <SimpleHtml body={article} />
      </View>
    </Section>
  </>
);
