import { act, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { ext } from '../ext';
import { DEALS_SCHEMA, reducer } from '../state';
import { getNextStep } from '../services/dealStatus';
import { useDeal } from './useDeal';

const DAY_MS = 24 * 3600 * 1000;
const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

test('a deal becomes available when it begins, and unavailable when it ends, also on an open screen', () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const deal = { id: '1', type: DEALS_SCHEMA, startTime: inDays(30), endTime: inDays(31) };

  function NextStep() {
    const { status } = useDeal(deal);
    return <Text>{getNextStep(deal, status) ?? 'none'}</Text>;
  }

  const store = createStore(combineReducers({ [ext()]: reducer }));
  render(<NextStep />, { wrapper: (props) => <Provider store={store} {...props} /> });
  screen.getByText('none');

  act(() => {
    jest.advanceTimersByTime(30.1 * DAY_MS);
  });
  screen.getByText('redeem');

  // Timers have paused while the phone was asleep.
  jest.setSystemTime(Date.now() + DAY_MS);
  act(() => {
    listen.mock.calls.forEach(([, listener]) => listener('active'));
  });
  screen.getByText('none');
});
