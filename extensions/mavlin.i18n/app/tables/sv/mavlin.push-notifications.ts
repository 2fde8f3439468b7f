export const pushNotifications = {
  messageReceivedAlert: 'Nytt meddelande',
  messageReceivedAlertView: 'Visa',
  messageReceivedAlertDismiss: 'Stäng',
};
