/**
 * Covers a feed without an address, an item that is gone and an empty search, in Portuguese.
 */
export const rss = {
  noUrlMessage: 'Informe o endereço do feed e recarregue o app.',
  itemNotFoundTitle: 'Ops',
  itemNotFoundMessage: 'Isto não está mais disponível.',
  messageReceivedAlertView: 'Ver',
  messageReceivedAlertDismiss: 'Fechar',
  noSearchResultsText: 'Nenhum resultado',
};
