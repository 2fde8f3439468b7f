import type { Shortcut } from 'mavlin.application';
import { navigateTo } from 'mavlin.navigation';
import { ext } from '../ext';
import type { Deal } from '../state';

/** What a screen with a deal is opened with. */
export interface DealDetailsParams {
  deal: Deal;
  /** Those beside it in the list that it was opened from, and the way to them. */
  nextDeal?: Deal;
  previousDeal?: Deal;
  onOpenDealDetails?: (deal: Deal) => void;
  hasFavoriteButton?: boolean;
  /** Else the deal's own. */
  catalogId?: string | null;
  screenSettings?: { navigationBarStyle?: string };
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.deals.LargeDealDetailsScreen': DealDetailsParams;
  }
}

/** Opens a deal of a list. From there the user can go on to its neighbours. */
export function openDeal(
  deal: Deal,
  deals: readonly Deal[],
  from: { catalogId: string | null; shortcut?: Shortcut },
): void {
  const place = deals.findIndex(({ id }) => id === deal.id);
  const params: DealDetailsParams = {
    deal,
    ...(place >= 0 && { nextDeal: deals[place + 1], previousDeal: deals[place - 1] }),
    onOpenDealDetails: (other) => {
      openDeal(other, deals, from);
    },
    hasFavoriteButton: true,
  };

  navigateTo(ext('LargeDealDetailsScreen'), {
    ...params,
    ...from,
    analyticsPayload: { itemId: deal.id, itemName: deal.title },
  });
}
