export const rss = {
  noUrlMessage: 'Ange adressen till flödet och ladda om appen.',
  itemNotFoundTitle: 'Hoppsan',
  itemNotFoundMessage: 'Det här finns inte längre.',
  messageReceivedAlertView: 'Visa',
  messageReceivedAlertDismiss: 'Stäng',
  noSearchResultsText: 'Inga träffar',
};
