import { useContext } from 'react';
import { Caption, Divider, Subtitle, Title } from '@mavlin/ui';
import { LocalizationContext } from 'mavlin.i18n';
import { formatDealDate, formatValidUntil } from '../services/dealDates';
import { getPrices } from '../services/prices';
import type { Deal } from '../state';
import { DiscountBadge } from './DiscountBadge';

/** What the deal is, what it costs and when it can be had. */
export function DealSummary({ deal }: { deal: Deal }) {
  useContext(LocalizationContext);
  const { title, startTime, endTime } = deal;
  const { now, usual } = getPrices(deal);
  return (
    <>
      <DiscountBadge deal={deal} />
      <Title styleName="center md-gutter-vertical">{title?.toUpperCase()}</Title>
      {!!usual && <Subtitle styleName="line-through">{usual}</Subtitle>}
      {!!now && <Title styleName="md-gutter-bottom">{now}</Title>}
      {!!startTime && (
        <>
          <Caption>{formatDealDate(startTime)}</Caption>
          <Divider styleName="line center" />
        </>
      )}
      {!!endTime && (
        <Caption>{startTime ? formatDealDate(endTime) : formatValidUntil(endTime)}</Caption>
      )}
    </>
  );
}
