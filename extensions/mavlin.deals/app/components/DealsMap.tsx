import { useMemo } from 'react';
import { ItemsMap, regionAround } from 'mavlin.cms';
import type { Deal } from '../state';
import { DealListView } from './dealViews';

/** Deals where they can be had. */
export function DealsMap({
  deals,
  onPress,
}: {
  deals: readonly Deal[];
  onPress: (deal: Deal) => void;
}) {
  const items = useMemo(
    () =>
      deals.map((deal) => ({
        id: deal.id,
        type: deal.type,
        name: deal.title,
        location: deal.place?.location,
        deal,
      })),
    [deals],
  );

  return (
    <ItemsMap
      items={items}
      regionOf={regionAround}
      renderItem={({ deal }) => <DealListView deal={deal} onPress={onPress} />}
    />
  );
}
