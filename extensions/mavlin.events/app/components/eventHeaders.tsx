import { Image, ImageBackground, Tile, Title } from '@mavlin/ui';
import { addToCalendar } from '../services/addToCalendar';
import type { EventItem } from '../state';
import { AddToCalendarButton } from './AddToCalendarButton';
import { Times } from './Times';

interface Props {
  event: EventItem;
}

const Headline = ({ event, buttonStyle = '' }: Props & { buttonStyle?: string }) => (
  <>
    <Title styleName="md-gutter-bottom">{event.name?.toUpperCase()}</Title>
    <Times event={event} />
    <AddToCalendarButton
      event={event}
      hasText
      styleName={`lg-gutter-top ${buttonStyle}`}
      onPress={() => addToCalendar(event).catch(console.warn)}
    />
  </>
);

/** Shows the name, the times and the button on a large image. */
export const LargeHeader = ({ event }: Props) => (
  <ImageBackground
    styleName="large-portrait placeholder"
    source={event.image?.url ? { uri: event.image.url } : undefined}
    animationName="hero"
  >
    <Tile styleName="text-centric fill-parent" animationName="hero">
      <Headline event={event} />
    </Tile>
  </ImageBackground>
);

/** Shows the name, the times and the button below the image. */
export const MediumHeader = ({ event }: Props) => (
  <>
    {event.image?.url && (
      <Image
        styleName="large-wide placeholder"
        source={{ uri: event.image.url }}
        animationName="hero"
      />
    )}
    <Tile styleName={`text-centric inflexible ${event.image?.url ? '' : 'xl-gutter-top'}`}>
      <Headline event={event} buttonStyle="secondary" />
    </Tile>
  </>
);
