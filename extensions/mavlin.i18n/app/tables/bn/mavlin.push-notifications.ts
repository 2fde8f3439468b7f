/**
 * Bengali wording for a new message alert and its buttons.
 */
export const pushNotifications = {
  messageReceivedAlert: 'নতুন বার্তা',
  messageReceivedAlertView: 'দেখুন',
  messageReceivedAlertDismiss: 'বন্ধ করুন',
};
