/**
 * Announces a received message in Portuguese, with labels to view or close it.
 */
export const pushNotifications = {
  messageReceivedAlert: 'Mensagem recebida',
  messageReceivedAlertView: 'Ver',
  messageReceivedAlertDismiss: 'Fechar',
};
