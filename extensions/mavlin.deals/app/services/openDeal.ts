import type { ScreenSettings } from '@mavlin/core';
import type { Shortcut } from 'mavlin.application';
import { navigateTo } from 'mavlin.navigation';
import { ext } from '../ext';
import type { Deal } from '../state';

/** The route parameters of the screens with one deal. */
export interface DealDetailsParams {
  deal: Deal;
  /** The neighbours in the list from which the deal was opened, and a function that opens them. */
  nextDeal?: Deal;
  previousDeal?: Deal;
  onOpenDealDetails?: (deal: Deal) => void;
  hasFavoriteButton?: boolean;
  /** Default: the catalogue of the deal. */
  catalogId?: string | null;
  screenSettings?: ScreenSettings;
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.deals.LargeDealDetailsScreen': DealDetailsParams;
  }
}

/** Opens a deal of a list, with buttons for its neighbours there. */
export function openDeal(
  deal: Deal,
  deals: readonly Deal[],
  from: { catalogId: string | null; shortcut?: Shortcut },
): void {
  const index = deals.findIndex(({ id }) => id === deal.id);
  const params: DealDetailsParams = {
    deal,
    ...(index >= 0 && { nextDeal: deals[index + 1], previousDeal: deals[index - 1] }),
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
