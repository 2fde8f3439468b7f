import { device, host, isAndroid } from '../host';

export const ExpoNotificationScheduler = {
  getAllScheduledNotificationsAsync: () =>
    [...device.scheduled.values()].map((notification) => JSON.parse(notification) as object),
  scheduleNotificationAsync(identifier: string, content: object, trigger: object | null) {
    // Android accepts it, and shows nothing.
    if (!isAndroid && device.permissions.get('notifications') !== 'granted') {
      throw new Error('Notifications are not allowed for this application');
    }

    device.scheduled.set(identifier, JSON.stringify({ identifier, content, trigger }));
    return identifier;
  },
  cancelScheduledNotificationAsync(identifier: string) {
    device.scheduled.delete(identifier);
  },
  cancelAllScheduledNotificationsAsync() {
    device.scheduled.clear();
  },
};

export const ExpoBackgroundNotificationTasksModule = {
  registerTaskAsync(name: string) {
    device.task = name;
  },
};

export const ExpoPushTokenManager = { getDevicePushTokenAsync: () => '00fc13adff785122' };

export const ExpoTopicSubscriptionModule = {
  subscribeToTopicAsync(topic: string) {
    device.topics.add(topic);
  },
  unsubscribeFromTopicAsync(topic: string) {
    device.topics.delete(topic);
  },
};

export const ExpoNotificationsEmitter = {
  getLastNotificationResponse: () => host.pressed ?? null,
};

const ACCOUNT = [
  {
    appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: false },
    options: { apiKey: 'test', appId: '1:1:test:1', projectId: 'test', messagingSenderId: '1' },
  },
];

export const NativeRNFBTurboApp = {
  getConstants: () => ({ NATIVE_FIREBASE_APPS: ACCOUNT, FIREBASE_RAW_JSON: '{}' }),
};

/** The module with which iOS subscribes to topics. */
export const NativeRNFBTurboMessaging = {
  getConstants: () => ({
    isAutoInitEnabled: true,
    isRegisteredForRemoteNotifications: true,
    isDeliveryMetricsExportToBigQueryEnabled: false,
    isNotificationDelegationEnabled: false,
  }),
  getToken: () => 'token-of-the-service',
  subscribeToTopic(topic: string) {
    device.topics.add(topic);
  },
  unsubscribeFromTopic(topic: string) {
    device.topics.delete(topic);
  },
};
