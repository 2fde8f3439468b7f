/**
 * Announces a new message in Hindi, with labels to view or close it.
 */
export const pushNotifications = {
  messageReceivedAlert: 'नया संदेश',
  messageReceivedAlertView: 'देखें',
  messageReceivedAlertDismiss: 'बंद करें',
};
