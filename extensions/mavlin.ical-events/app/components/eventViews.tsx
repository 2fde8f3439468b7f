import { Card, Divider, Row, Subtitle, Tile, Title, View } from '@mavlin/ui';
import { AddToCalendarButton, eventView, Times } from 'mavlin.events';

// Calendars know no pictures.

export const ListEventView = eventView(({ name, time, add }) => (
  <>
    <Row>
      <View styleName="vertical flexible">
        <Subtitle numberOfLines={2}>{name}</Subtitle>
        {time}
      </View>
      {add}
    </Row>
    <Divider styleName="line" />
  </>
));

/** One cell of the two-column grid. */
export const GridEventView = eventView(
  ({ name, time, add }) => (
    <Card styleName="flexible">
      <View styleName="flexible content space-between">
        <Subtitle numberOfLines={3} styleName="lg-gutter-bottom">
          {name}
        </Subtitle>
        <View styleName="horizontal space-between v-center">
          {time}
          {add}
        </View>
      </View>
    </Card>
  ),
  'flexible',
);

/** The first event of a list that features it. */
export const FeaturedEventView = eventView(({ event, name, onAdd }) => (
  <View styleName="sm-gutter featured">
    <Tile styleName="text-centric">
      <Title styleName="md-gutter-bottom">{name.toUpperCase()}</Title>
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
