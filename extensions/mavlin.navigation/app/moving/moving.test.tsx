import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import type { Shortcut } from 'mavlin.application';
import { getCurrentRoute, navigationRef } from './navigationRef';
import { openRoute, push } from './operations';
import type { RouteParams, ScreenName } from './types';

const Stack = createStackNavigator();
const NAMES = ['news.List', 'news.Details', 'own.Details', 'auth'];

const shortcut = {
  screens: [
    { canonicalType: 'news.List', canonicalName: 'news.List' },
    {
      canonicalType: 'news.Details',
      canonicalName: 'own.Details',
      settings: { navigationBarStyle: 'clear' },
    },
  ],
} as unknown as Shortcut;

const now = jest.spyOn(performance, 'now');
let time = 0;

beforeEach(() => {
  now.mockImplementation(() => time);
  time += 1000;
});

/** Opens the first screen and returns its `navigation` prop. */
function openApp(params?: RouteParams): object {
  let first: object | undefined;
  const renderScreen = ({ navigation }: { navigation: object }) => {
    first ??= navigation;
    return null;
  };

  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {NAMES.map((name, index) => (
          <Stack.Screen key={name} name={name} initialParams={index ? undefined : params}>
            {renderScreen}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );

  return first!;
}

test.each<[string, RouteParams | undefined, RouteParams | undefined, string, RouteParams]>([
  [
    'the variant that the shortcut chose, with its settings',
    { shortcut },
    { id: 5, screenSettings: { navigationBarStyle: 'solid' } },
    'own.Details',
    { id: 5, screenSettings: { navigationBarStyle: 'clear' } },
  ],
  [
    'the variant of the shortcut in the parameters, when the user is in none',
    undefined,
    { shortcut },
    'own.Details',
    { shortcut, screenSettings: { navigationBarStyle: 'clear' } },
  ],
  [
    'the screen itself, when there is no shortcut with a variant',
    undefined,
    { id: 5 },
    'news.Details',
    { id: 5, screenSettings: {} },
  ],
  ['no settings without parameters', { shortcut }, undefined, 'own.Details', {}],
])('a screen type opens %s', (_case, from, params, name, expected) => {
  openApp(from);

  act(() => {
    openRoute('news.Details', params);
  });

  const { previousRoute, ...own } = getCurrentRoute()!.params!;
  expect(previousRoute?.name).toBe('news.List');
  expect({ name: getCurrentRoute()!.name, params: own }).toEqual({ name, params: expected });
});

test('the same target again within 400 ms is the same tap; another one is not', () => {
  const navigation = openApp();
  const start = time;

  const opened = [
    [0, 'news.Details'],
    [300, 'news.Details'],
    [400, 'news.Details'],
    [401, 'news.Details'],
    [450, 'own.Details'],
  ].filter(([after, target]) => {
    const before = getCurrentRoute();
    time = start + Number(after);

    act(() => {
      push(navigation, target as ScreenName);
    });

    return getCurrentRoute() !== before;
  });

  expect(opened).toEqual([
    [0, 'news.Details'],
    [401, 'news.Details'],
    [450, 'own.Details'],
  ]);
});

test('a route knows where the user came from, but not the whole way', () => {
  openApp();
  for (const target of ['news.Details', 'own.Details', 'news.List', 'auth']) {
    act(() => {
      openRoute(target, { target });
    });
  }

  const steps: string[] = [];
  for (let route = getCurrentRoute(); route; route = route.params?.previousRoute) {
    steps.push(route.name);
  }

  expect(steps).toEqual(['auth', 'news.List', 'own.Details']);
});

test('an unknown name is logged, and the user stays on the screen', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  openApp();

  act(() => {
    openRoute('news.Lost');
  });

  expect(warn).toHaveBeenCalledWith(expect.stringContaining('news.Lost'));
  expect(getCurrentRoute()!.name).toBe('news.List');
});
