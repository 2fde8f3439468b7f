export interface AnalyticsService {
  logEvent: (name: string, parameters: Readonly<Record<string, unknown>>) => void;
}

/** The phone's analytics library belongs here. There is none in the app yet, so nothing leaves the phone. */
export const analyticsService: AnalyticsService = { logEvent: () => undefined };
