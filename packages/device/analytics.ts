import type { AnalyticsService } from './types';

/**
 * The phone's analytics library belongs here. There is none in the app yet, so nothing leaves the
 * phone.
 */
export const analyticsService: AnalyticsService = { logEvent: () => undefined };
