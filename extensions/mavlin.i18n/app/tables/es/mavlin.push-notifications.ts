/**
 * Spanish wording for a message alert and its two buttons.
 */
export const pushNotifications = {
  messageReceivedAlert: 'Mensaje recibido',
  messageReceivedAlertView: 'Ver',
  messageReceivedAlertDismiss: 'Cerrar',
};
