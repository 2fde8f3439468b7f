export const rss = {
  noUrlMessage: 'Indica la dirección del canal y vuelve a cargar la aplicación.',
  itemNotFoundTitle: 'Vaya',
  itemNotFoundMessage: 'Esto ya no está disponible.',
  messageReceivedAlertView: 'Ver',
  messageReceivedAlertDismiss: 'Cerrar',
  noSearchResultsText: 'Sin resultados',
};
