import { useEffect } from 'react';
import type { AppDispatch, AppState } from '@mavlin/core';
import { inBackground } from '@mavlin/vorsa-io';
import { getFavoriteCollection } from 'mavlin.favorites';
import { useDispatch, useSelector } from 'react-redux';
import { DEALS_SCHEMA, getAccountId } from '../state';
import { fetchDealListTransactions, fetchDealTransactions } from '../services/transactions';

/** Loads the user's transactions for a deal. Reloads them when she signs in to her account. */
export function useTransactions(catalogId: string | null | undefined, dealId: string): void {
  const dispatch = useDispatch<AppDispatch>();
  const accountId = useSelector(getAccountId);

  useEffect(() => {
    inBackground(dispatch(fetchDealTransactions(catalogId, dealId)));
  }, [dispatch, accountId, catalogId, dealId]);
}

/** The same for her favourite deals. */
export function useFavoriteTransactions(catalogId: string | null | undefined): void {
  const dispatch = useDispatch<AppDispatch>();
  const accountId = useSelector(getAccountId);
  const favorites = useSelector((state: AppState) => getFavoriteCollection(DEALS_SCHEMA, state));

  useEffect(() => {
    const dealIds = favorites?.map(({ id }) => id) ?? [];
    if (dealIds.length) inBackground(dispatch(fetchDealListTransactions(catalogId, dealIds)));
  }, [dispatch, accountId, catalogId, favorites]);
}
