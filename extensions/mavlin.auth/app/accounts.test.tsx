import { act } from '@testing-library/react-native';
import type { AppDispatch, AppState } from '@mavlin/core';
import { openScreen } from '../../../sample/testing';
import { completeSignIn, getUser, isRegistered, login } from '.';

const start = async () => {
  const { dispatch } = await openScreen('mavlin.application.UnavailableInWebScreen');
  return { dispatch: dispatch as AppDispatch, getState: (): AppState => (dispatch as AppDispatch)((_dispatch, getState) => getState()) };
};

test('who signs in stays signed in after a restart', async () => {
  const { dispatch, getState } = await start();
  const callback = jest.fn();
  await act(async () => { await dispatch(login('Anna@example.com', 'sleepwell')); dispatch(completeSignIn({ callback })); });
  expect(isRegistered(getState())).toBe(true);
  expect(callback).toHaveBeenCalledWith(getUser(getState()));
  const again = await start();
  expect(getUser(again.getState())?.profile?.nick).toBe('anna');
});
