export const webView = {
  noUrlErrorTitle: 'Ingen adress',
  noUrlErrorMessage: 'Ange en giltig webbadress och ladda om appen.',
  unsupportedLinkTitle: 'Länken kunde inte öppnas',
  unsupportedLinkMessage: 'Appen kan inte öppna den här sortens länk.',
  backButton: 'Bakåt',
  forwardButton: 'Framåt',
  reloadButton: 'Ladda om',
};
