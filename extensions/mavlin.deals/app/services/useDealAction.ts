import { useState } from 'react';
import { I18n, type AppDispatch, type Thunk } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { authenticate } from 'mavlin.auth';
import { useDispatch } from 'react-redux';

const tellFailure = () => { Toast.showError({ title: I18n.t('mavlin.application.unexpectedErrorMessage') }); };

/** Does one thing at a time with a deal, in the name of a user; who isn't one yet signs in first. */
export function useDealAction() {
  const dispatch = useDispatch<AppDispatch>(), [isRunning, setRunning] = useState(false);
  const run = async (action: Thunk<Promise<unknown>>): Promise<void> => {
    const act = async () => {
      // After a sign-in some time has passed.
      setRunning(true);
      await dispatch(action).catch(tellFailure);
      setRunning(false);
    };
    setRunning(true);
    await Promise.resolve(dispatch(authenticate(act))).catch(tellFailure);
    setRunning(false);
  };
  return { isRunning, run };
}
