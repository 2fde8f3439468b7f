import { TurboModuleRegistry } from 'react-native';
import type { AnalyticsService } from './types';

type Log = AnalyticsService['logEvent'];

/** A build without a Firebase account lacks the native library, and would crash at its import. */
const isBuiltIn = (): boolean => !!TurboModuleRegistry.get('NativeRNFBTurboAnalytics');

/**
 * The library collects nothing before this. A preview never logs an event, and so never gets here.
 */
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

    // The library throws for names that it doesn't allow.
    starting
      .then((log) => {
        log(name, parameters);
      })
      .catch((error: unknown) => {
        console.warn(`Analytics could not log "${name}".`, error);
      });
  },
};
