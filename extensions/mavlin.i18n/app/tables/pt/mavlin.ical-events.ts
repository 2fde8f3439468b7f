/**
 * Asks in Portuguese for a calendar address and an app reload.
 */
export const icalEvents = {
  noUrlMessage: 'Informe o endereço do calendário e recarregue o app.',
};
