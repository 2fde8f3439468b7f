export const en = {
  mavlin: {
    'push-notifications': {
      messageReceivedAlert: 'Message received',
      messageReceivedAlertView: 'View',
      messageReceivedAlertDismiss: 'Dismiss',
    },
  },
};
