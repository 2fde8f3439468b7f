import type { ReactNode } from 'react';
import { GridEventView } from '../components/eventViews';
import type { EventItem } from '../state';
import { EventsScreen } from './EventsScreen';

/** The events in two columns. */
export class GridEventsScreen extends EventsScreen {
  override getListProps() {
    return { columns: 2 };
  }

  override renderRow(event: EventItem): ReactNode {
    return <GridEventView {...this.getViewProps(event)} />;
  }
}
