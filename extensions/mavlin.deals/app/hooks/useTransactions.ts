import { useEffect } from 'react';
import type { AppDispatch } from '@mavlin/core';
import { inBackground } from '@mavlin/vorsa-io';
import { useDispatch, useSelector } from 'react-redux';
import { getAccountId } from '../state';
import { fetchDealTransactions } from '../services/transactions';

/**
 * Loads what the user has done with a deal, or with all of a catalogue; anew when she signs in to
 * her account meanwhile.
 */
export function useTransactions(catalogId: string | null | undefined, dealId?: string): void {
  const dispatch = useDispatch<AppDispatch>();
  const accountId = useSelector(getAccountId);

  useEffect(() => {
    inBackground(dispatch(fetchDealTransactions(catalogId, dealId)));
  }, [dispatch, accountId, catalogId, dealId]);
}
