import { ItemsMap, regionAround } from 'mavlin.cms';
import type { EventItem } from '../state';
import { ListEventView, type EventViewProps } from './eventViews';

type Props = Omit<EventViewProps, 'event'> & { data: readonly EventItem[] };

/** The events of a list on a map. */
export const EventsMap = ({ data, ...operations }: Props) => (
  <ItemsMap
    items={data}
    regionOf={regionAround}
    renderItem={(event) => <ListEventView event={event} {...operations} />}
  />
);
