import { useState } from 'react';
import { I18n, type AppDispatch, type AppState, type Thunk } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { authenticate } from 'mavlin.auth';
import { useDispatch } from 'react-redux';
import { getLastDealStatusTransaction } from '../state';
import { fetchDealTransactions } from './transactions';

const tellFailure = () => {
  Toast.showError({ title: I18n.t('mavlin.application.unexpectedErrorMessage') });
};

/**
 * What was done may have worked all the same when its answer is lost: then the deal looks different
 * now, and nothing must be done twice.
 */
const tryOn =
  (
    action: Thunk<Promise<unknown>>,
    catalogId: string | null | undefined,
    dealId: string,
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const getLast = (state: AppState) => getLastDealStatusTransaction(state, dealId)?.id;
    const before = getLast(getState());
    try {
      await dispatch(action);
    } catch {
      await dispatch(fetchDealTransactions(catalogId, dealId)).catch(() => {});
      if (getLast(getState()) === before) tellFailure();
    }
  };

/**
 * Does one thing at a time with a deal, in the name of a user; who isn't one yet signs in first.
 */
export function useDealAction(catalogId: string | null | undefined, dealId: string) {
  const dispatch = useDispatch<AppDispatch>();
  const [isRunning, setRunning] = useState(false);

  const run = async (action: Thunk<Promise<unknown>>): Promise<void> => {
    const act = async () => {
      // After a sign-in some time has passed.
      setRunning(true);
      await dispatch(tryOn(action, catalogId, dealId));
      setRunning(false);
    };

    setRunning(true);
    await Promise.resolve(dispatch(authenticate(act))).catch(tellFailure);
    setRunning(false);
  };

  return { isRunning, run };
}
