import { Caption, Card, Divider, Row, Subtitle, Tile, Title, View } from '@mavlin/ui';
import { AddToCalendarButton, createEventView, Times } from 'mavlin.events';

// Unlike those of `mavlin.events`, these events have no images.

export const ListEventView = createEventView(({ title, caption, actions }) => (
  <>
    <Row>
      <View styleName="vertical flexible">
        <Subtitle numberOfLines={2}>{title}</Subtitle>
        <Caption styleName="collapsible">{caption}</Caption>
      </View>
      {actions}
    </Row>
    <Divider styleName="line" />
  </>
));

export const GridEventView = createEventView(
  ({ title, caption, actions }) => (
    <Card styleName="flexible">
      <View styleName="flexible content space-between">
        <Subtitle numberOfLines={3} styleName="lg-gutter-bottom">
          {title}
        </Subtitle>
        <View styleName="horizontal space-between v-center">
          <Caption styleName="collapsible">{caption}</Caption>
          {actions}
        </View>
      </View>
    </Card>
  ),
  'flexible',
);

/** The first event of a list that features it. */
export const FeaturedEventView = createEventView(({ event, title, onAdd }) => (
  <View styleName="sm-gutter featured">
    <Tile styleName="text-centric">
      <Title styleName="md-gutter-bottom">{title.toUpperCase()}</Title>
      <Times event={event} />
      <AddToCalendarButton
        event={event}
        hasText
        styleName="md-gutter-top secondary"
        onPress={onAdd}
      />
    </Tile>
  </View>
));
