/**
 * Spanish feed texts: missing address, item no longer available, empty search and message alert
 * buttons.
 */
export const rss = {
  noUrlMessage: 'Indica la dirección del canal y vuelve a cargar la app.',
  itemNotFoundTitle: 'Vaya',
  itemNotFoundMessage: 'Esto ya no está disponible.',
  messageReceivedAlertView: 'Ver',
  messageReceivedAlertDismiss: 'Cerrar',
  noSearchResultsText: 'No hay resultados',
};
