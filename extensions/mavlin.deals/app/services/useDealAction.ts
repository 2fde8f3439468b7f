import { useState } from 'react';
import { I18n, type AppDispatch, type Thunk } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { authenticate } from 'mavlin.auth';
import { useDispatch } from 'react-redux';

const tellFailure = () => { Toast.showError({ title: I18n.t('mavlin.application.unexpectedErrorMessage') }); };

/** Does one thing at a time with a deal, in the name of a user; who isn't one yet signs in first. */
export function useDealAction() {
  const dispatch = useDispatch<AppDispatch>(), [isRunning, setRunning] = useState(false);
  const stop = () => { setRunning(false); };
  const run = (action: Thunk<Promise<unknown>>) => {
    setRunning(true);
    const goOn = () => dispatch(action).catch(tellFailure).finally(stop);
    Promise.resolve(dispatch(authenticate(goOn, stop))).catch(() => {
      tellFailure();
      stop();
    });
  };
  return { isRunning, run };
}
