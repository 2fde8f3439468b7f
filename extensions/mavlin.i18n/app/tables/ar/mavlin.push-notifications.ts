/**
 * Arabic wording for a message alert and its two buttons.
 */
export const pushNotifications = {
  messageReceivedAlert: 'وصلت رسالة',
  messageReceivedAlertView: 'عرض',
  messageReceivedAlertDismiss: 'إغلاق',
};
