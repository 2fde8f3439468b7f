/**
 * Supplies the general Swedish texts of the app: errors, empty lists, map zoom and preview
 * notices. The preview group explains limits that apply only there, such as push groups that can
 * be seen but not switched. The reader is addressed with the informal du. Swedish sets a space
 * before an ellipsis that replaces whole words, as in "visa …", so that space is intended. The
 * retry label carries its capitals in the text.
 */
export const application = {
  errorTitle: 'Något gick fel',
  preview: {
    unsupportedActionMessage: 'Det här går inte att göra i förhandsvisningen.',
    pushGroupsPreviewAlertTitle: 'Förhandsvisning',
    pushGroupsPreviewAlertMessage:
      'Pushnotiser fungerar inte i förhandsvisningen. Du kan se grupperna, men inte slå på eller stänga av dem. Oroa dig inte, i den riktiga appen fungerar allt.',
    noContentErrorMessage: 'Här finns inget än. Titta gärna in igen lite senare.',
  },
  emptyCollectionErrorMessage: 'Här finns inget just nu.',
  emptyListMessage: 'Vi hittade inget att visa …',
  emptyListTitle: 'Här är det tomt',
  unexpectedErrorMessage: 'Något oväntat hände.',
  tryAgainButton: 'FÖRSÖK IGEN',
  configurationLoadErrorMessage: 'Appens inställningar kunde inte laddas.',
  networkErrorTitle: 'Ingen anslutning',
  networkErrorMessage: 'Du har inget internet just nu. Kontrollera din uppkoppling.',
  map: 'Karta',
  zoomInButton: 'Zooma in',
  zoomOutButton: 'Zooma ut',
  screenUnavailableInWebMessage:
    'Den här sidan kan inte visas i förhandsvisningen på webben just nu.\n\nLadda ner appen Previsto om du vill uppleva appen du skapar fullt ut.',
};
