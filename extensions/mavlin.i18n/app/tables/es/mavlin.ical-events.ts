/**
 * Spanish request to set the calendar address and reload.
 */
export const icalEvents = {
  noUrlMessage: 'Indica la dirección del calendario y vuelve a cargar la app.',
};
