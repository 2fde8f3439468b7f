export const en = {
  mavlin: {
    'push-notifications': {
      messageReceivedAlert: 'Message received',
      messageReceivedAlertView: 'View',
      messageReceivedAlertDismiss: 'Dismiss',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.push-notifications': (typeof en.mavlin)['push-notifications'];
  }
}
