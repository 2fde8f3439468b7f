import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import {
  Decorators,
  prioritizeItems,
  setNavigationInitialized,
  type AppMiddleware,
  type AppStore,
} from '@mavlin/core';
import { analyticsService } from '@mavlin/device';
import * as analytics from 'mavlin.analytics';
import {
  navigateTo,
  navigationRef,
  reducer,
  type RouteParams,
  type ScreenName,
} from 'mavlin.navigation';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import { middleware } from '.';

const Stack = createStackNavigator();
const logEvent = jest.spyOn(analyticsService, 'logEvent');

test('screen views and events are sent to the service with the current screen', async () => {
  const Screen = Decorators.decorate(() => null);
  const sorted = prioritizeItems<AppMiddleware>([...middleware, ...analytics.middleware]);
  const store = legacy_createStore(
    combineReducers({ 'mavlin.navigation': reducer }),
    applyMiddleware(...(sorted as never[])),
  );
  const shortcut = {
    id: 'x1',
    title: 'my health',
    screens: [],
  } as unknown as RouteParams['shortcut'];
  const Health = () => (
    <Stack.Navigator>
      <Stack.Screen name="mavlin.news.List" component={Screen} initialParams={{ shortcut }} />
      <Stack.Screen name="mavlin.news.Details" component={Screen} />
    </Stack.Navigator>
  );
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="mavlin.page.Home" component={Screen} />
          <Stack.Screen name="health" component={Health} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  expect(logEvent).not.toHaveBeenCalled();

  await act(async () => {
    store.dispatch(setNavigationInitialized());
  });

  expect(logEvent).toHaveBeenCalledWith('screen_view', {
    screen_name: 'mavlin.page.Home',
    screen_class: 'mavlin.page.Home',
  });
  logEvent.mockClear();

  await act(async () => {
    navigateTo('health' as ScreenName);
  });

  expect(logEvent.mock.calls).toEqual([
    [
      'mavlin_screen_view',
      expect.objectContaining({
        screenName: 'my health',
        extension: 'mavlin.news',
        screen: 'mavlin.news.List',
        shortcutId: 'x1',
      }),
    ],
    ['screen_view', { screen_name: 'my health', screen_class: 'mavlin.news.List' }],
  ]);

  await act(async () => {
    navigateTo('mavlin.news.Details' as ScreenName, {
      analyticsPayload: { itemId: '7', itemName: 'Sleep' },
    });
  });

  logEvent.mockClear();
  (store as unknown as AppStore).dispatch(
    analytics.triggerEvent('Event', 'Add to calendar', { label: 'Yoga', screen: 'mine' }),
  );
  expect(logEvent.mock.calls).toEqual([
    [
      'Add_to_calendar',
      {
        resource: 'Event',
        label: 'Yoga',
        appId: expect.any(String),
        extension: 'mavlin.news',
        screen: 'mavlin.news.Details',
        shortcutId: undefined,
        previousRouteName: 'mavlin.news.List',
        itemId: '7',
        itemName: 'Sleep',
      },
    ],
  ]);

  jest.spyOn(console, 'error').mockImplementation(() => {});

  logEvent.mockImplementationOnce(() => {
    throw new Error('blocked');
  });

  const event = analytics.triggerEvent('Event', 'Share');
  expect((store as unknown as AppStore).dispatch(event)).toMatchObject({ action: 'Share' });
});

test.each([
  [null, 'object'],
  [[], 'object'],
  ['text', 'string'],
])('a payload that is not a plain object throws: %j', (payload, type) => {
  expect(() => analytics.triggerScreenView('Home', payload as never)).toThrow(
    `Analytics action payload must be object, ${type} provided. Action: {"type":"mavlin.analytics.SCREEN_VIEW","title":"Home","payload":${JSON.stringify(payload)}}`,
  );
});
