import { useEffect } from 'react';
import type { AppDispatch } from '@mavlin/core';
import { inBackground } from '@mavlin/vorsa-io';
import { useDispatch, useSelector } from 'react-redux';
import { getAccountId } from '../state';
import { fetchDealTransactions } from '../services/transactions';

/**
 * Loads the user's transactions for one deal, or for a whole catalogue. Reloads them when she signs
 * in to her account.
 */
export function useTransactions(catalogId: string | null | undefined, dealId?: string): void {
  const dispatch = useDispatch<AppDispatch>();
  const accountId = useSelector(getAccountId);

  useEffect(() => {
    inBackground(dispatch(fetchDealTransactions(catalogId, dealId)));
  }, [dispatch, accountId, catalogId, dealId]);
}
