export const rss = {
  noUrlMessage: 'Indique o endereço do feed e volte a carregar a aplicação.',
  itemNotFoundTitle: 'Ups',
  itemNotFoundMessage: 'Isto já não está disponível.',
  messageReceivedAlertView: 'Ver',
  messageReceivedAlertDismiss: 'Fechar',
  noSearchResultsText: 'Sem resultados',
};
