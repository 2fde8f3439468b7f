import { Caption, Divider } from '@mavlin/ui';
import { formatDate, formatStart, isWholeDay } from '../services/times';
import type { EventItem } from '../state';

/** The start and, below a line, the end of an event. */
export const Times = ({ event }: { event: EventItem }) => (
  <>
    <Caption>{formatStart(event)}</Caption>
    {!!event.endTime && !isWholeDay(event.startTime) && (
      <>
        <Divider styleName="line center" />
        <Caption>{formatDate(event.endTime)}</Caption>
      </>
    )}
  </>
);
