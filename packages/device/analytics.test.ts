import { TurboModuleRegistry } from 'react-native';
import { analyticsService } from './analytics';

const mockCalls: unknown[][] = [];

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => 'service',
  setAnalyticsCollectionEnabled: (...args: unknown[]) => {
    mockCalls.push(args);
    return Promise.resolve();
  },
  logEvent(...args: unknown[]) {
    if (args[1] === 'refused') throw new Error('no');
    mockCalls.push(args);
  },
}));

const aMoment = () => new Promise(setImmediate);

test('events are logged if the app has an account with the service; one that it refuses does not affect the others', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const modules = jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(null);
  analyticsService.logEvent('before', {});
  modules.mockReturnValue({});
  analyticsService.logEvent('refused', {});
  analyticsService.logEvent('screen_view', { screen_name: 'Home' });
  await aMoment();
  expect(mockCalls).toEqual([
    ['service', true],
    ['service', 'screen_view', { screen_name: 'Home' }],
  ]);
});
