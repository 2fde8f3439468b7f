import { useTranslated } from '@mavlin/core';
import { Caption, Divider, OldPrice, Subtitle, Title } from '@mavlin/ui';
import { formatDealDate, formatValidUntil } from '../services/dealDates';
import { getPrices } from '../services/prices';
import type { Deal } from '../state';
import { DiscountBadge } from './DiscountBadge';

/** The title of a deal, its price and its dates. */
export function DealSummary({ deal }: { deal: Deal }) {
  const { title, startTime, endTime } = deal;
  const { now, usual } = useTranslated(() => getPrices(deal));
  const start = useTranslated(() => startTime && formatDealDate(startTime));
  const end = useTranslated(
    () => endTime && (startTime ? formatDealDate(endTime) : formatValidUntil(endTime)),
  );

  return (
    <>
      <DiscountBadge deal={deal} />
      <Title styleName="center md-gutter-vertical">{title?.toUpperCase()}</Title>
      {!!usual && <OldPrice as={Subtitle} price={usual} />}
      {!!now && <Title styleName="md-gutter-bottom">{now}</Title>}
      {!!start && (
        <>
          <Caption>{start}</Caption>
          <Divider styleName="line center" />
        </>
      )}
      {!!end && <Caption>{end}</Caption>}
    </>
  );
}
