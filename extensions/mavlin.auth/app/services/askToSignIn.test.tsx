import { act, fireEvent, screen } from '@testing-library/react-native';
import { getCurrentRoute } from 'mavlin.navigation';
import { Text } from 'react-native';
import { startApp } from '../../../../sample/testing/startApp';
import { waitForNextTap } from '../../../../sample/testing/waiting';
import type { User } from '../state';
import { askToSignIn } from './askToSignIn';

const Plain = () => <Text>plain</Text>;

test('who leaves the login by another tab has cancelled it, and who has signed in has not', async () => {
  const children = ['first', 'second'].map((title) => ({ title, canonicalName: 'x.tabs.Plain' }));
  const app = await startApp(
    { title: 'root', canonicalName: 'mavlin.navigation.TabBar', children },
    { 'x.tabs': { screens: { Plain } } },
  );
  const onSuccess = jest.fn();
  const onCancel = jest.fn();

  const open = () => {
    const action = askToSignIn(onSuccess, onCancel);
    act(() => {
      app.getStore().dispatch(action);
    });
    expect(getCurrentRoute()?.name).toBe('mavlin.auth.LoginScreen');
    return action.payload;
  };

  const { loginSuccessCallback } = open();
  act(() => {
    loginSuccessCallback({ id: 'anna' } as User);
  });
  expect(getCurrentRoute()?.params?.shortcut?.title).toBe('first');
  expect(onCancel).not.toHaveBeenCalled();

  await waitForNextTap();
  const registration = open();
  fireEvent.press(screen.getAllByRole('tab')[1]!);
  expect(getCurrentRoute()?.params?.shortcut?.title).toBe('second');
  expect(onCancel).toHaveBeenCalledTimes(1);

  // She left while her registration was running.
  registration.loginSuccessCallback({ id: 'anna' } as User);
  expect(onSuccess).toHaveBeenCalledTimes(2);
});
