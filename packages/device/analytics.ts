import { TurboModuleRegistry } from 'react-native';
import type { AnalyticsService } from './types';

type Log = AnalyticsService['logEvent'];

/** A build without an account for it lacks the library, and would end where it is imported. */
const isBuiltIn = (): boolean => !!TurboModuleRegistry.get('NativeRNFBTurboAnalytics');

/** The library collects nothing before it is told to: a preview never gets here. */
async function start(): Promise<Log> {
  const { getAnalytics, logEvent, setAnalyticsCollectionEnabled } =
    await import('@react-native-firebase/analytics');
  const analytics = getAnalytics();
  await setAnalyticsCollectionEnabled(analytics, true);

  return (name, parameters) => {
    logEvent(analytics, name, parameters);
  };
}

let starting: Promise<Log> | undefined;

export const analyticsService: AnalyticsService = {
  logEvent(name, parameters) {
    if (!isBuiltIn()) return;
    starting ??= start();

    // It refuses some names.
    starting
      .then((log) => {
        log(name, parameters);
      })
      .catch((error: unknown) => {
        console.warn(`Analytics have not taken "${name}".`, error);
      });
  },
};
