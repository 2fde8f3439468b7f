import { memo, type ReactNode } from 'react';
import { useTranslated, type AppDispatch } from '@mavlin/core';
import {
  Caption,
  Card,
  Divider,
  Image,
  ImageBackground,
  Row,
  Subtitle,
  Tile,
  Title,
  TouchableOpacity,
  View,
} from '@mavlin/ui';
import { triggerEvent } from 'mavlin.analytics';
import { imageSource, type RowViews } from 'mavlin.layouts';
import { useDispatch } from 'react-redux';
import { addToCalendar } from '../services/addToCalendar';
import { formatStart } from '../services/times';
import type { EventItem } from '../state';
import { AddToCalendarButton } from './AddToCalendarButton';
import { Times } from './Times';

export interface EventViewProps {
  event: EventItem;
  onPress: (event: EventItem) => void;
}

interface Parts {
  event: EventItem;
  name: string;
  time: ReactNode;
  picture: ReturnType<typeof imageSource>;
  add: ReactNode;
  onAdd: () => void;
}

/**
 * One event of a list. The whole of it leads to its details; `arrange` says how its parts stand
 * together.
 */
export const eventView = (arrange: (parts: Parts) => ReactNode, styleName = '') =>
  memo(function EventView({ event, onPress }: EventViewProps) {
    const time = useTranslated(() => formatStart(event));
    const dispatch = useDispatch<AppDispatch>();

    const onAdd = () => {
      addToCalendar(event).catch(console.warn);
      dispatch(triggerEvent('Event', 'Add to calendar', { label: event.name }));
    };

    return (
      <TouchableOpacity
        role="link"
        itemName={event.name}
        styleName={styleName}
        onPress={() => onPress(event)}
      >
        {arrange({
          event,
          name: event.name ?? '',
          time: <Caption styleName="collapsible">{time}</Caption>,
          picture: imageSource(event.image?.url),
          add: <AddToCalendarButton event={event} onPress={onAdd} />,
          onAdd,
        })}
      </TouchableOpacity>
    );
  });

export const ListEventView = eventView(({ picture, name, time, add }) => (
  <>
    <Row>
      <Image styleName="small rounded-corners placeholder" source={picture} />
      <View styleName="vertical flexible">
        <Subtitle numberOfLines={2}>{name}</Subtitle>
        {time}
      </View>
      {add}
    </Row>
    <Divider styleName="line" />
  </>
));

export const MediumEventView = eventView(({ picture, name, time, add }) => (
  <View styleName="sm-gutter-horizontal sm-gutter-top">
    <Card styleName="horizontal">
      <Image styleName="medium-portrait placeholder" source={picture} />
      <View styleName="content pull-left space-between rounded-corners">
        <Subtitle numberOfLines={3}>{name}</Subtitle>
        <View styleName="horizontal stretch space-between v-center">
          {time}
          {add}
        </View>
      </View>
    </Card>
  </View>
));

export const LargeEventView = eventView(({ picture, name, time, add }) => (
  <View styleName="md-gutter-bottom">
    <Image styleName="large-wide placeholder" source={picture} />
    <Row>
      <View styleName="vertical flexible">
        <Title numberOfLines={2}>{name}</Title>
        <View styleName="horizontal stretch space-between v-center">
          {time}
          {add}
        </View>
      </View>
    </Row>
  </View>
));

export const TileEventView = eventView(({ picture, name, time, add }) => (
  <>
    <ImageBackground styleName="large-banner placeholder" source={picture}>
      <Tile>
        <Title numberOfLines={3}>{name.toUpperCase()}</Title>
        {time}
        <View styleName="actions">{add}</View>
      </Tile>
    </ImageBackground>
    <Divider styleName="line" />
  </>
));

/** One cell of the two-column grid. */
export const GridEventView = eventView(
  ({ picture, name, time, add }) => (
    <Card styleName="flexible">
      <Image styleName="medium-wide placeholder" source={picture} />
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
export const FeaturedEventView = eventView(({ event, picture, name, onAdd }) => (
  <View styleName="sm-gutter featured">
    <ImageBackground styleName="featured rounded-corners placeholder" source={picture}>
      <Tile styleName="text-centric">
        <Title styleName="md-gutter-bottom">{name.toUpperCase()}</Title>
        <Times event={event} />
        <AddToCalendarButton event={event} hasText styleName="md-gutter-top" onPress={onAdd} />
      </Tile>
    </ImageBackground>
  </View>
));

/** The rows of each list type. */
export const eventRows: RowViews<typeof ListEventView> = {
  'compact-list': ListEventView,
  'medium-list': MediumEventView,
  'large-list': LargeEventView,
  'tile-list': TileEventView,
};
