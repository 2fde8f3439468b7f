import { Caption, Divider } from '@mavlin/ui';
import { formatDate, formatStart, isWholeDay } from '../services/times';
import type { EventItem } from '../state';

/** When it begins and, below a short line, when it ends. */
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
