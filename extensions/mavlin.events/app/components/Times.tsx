import { Caption, Divider } from '@mavlin/ui';
import { formatDate } from '../services/times';
import type { EventItem } from '../state';

/** When it begins and, below a short line, when it ends. */
export const Times = ({ event: { startTime, endTime } }: { event: EventItem }) => (
  <>
    <Caption>{formatDate(startTime)}</Caption>
    {!!endTime && (
      <>
        <Divider styleName="line center" />
        <Caption>{formatDate(endTime)}</Caption>
      </>
    )}
  </>
);
