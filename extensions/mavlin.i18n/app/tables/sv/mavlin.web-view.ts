export const webView = {
  noUrlErrorTitle: 'Ingen adress',
  noUrlErrorMessage: 'Ange en giltig webbadress och ladda om appen.',
  unsupportedLinkTitle: 'Länken kunde inte öppnas',
  unsupportedLinkMessage: 'Appen kan inte öppna den här sortens länk.',
  otherPage: 'En annan webbplats',
  onlyInBrowserMessage: 'Den här sidan öppnas bara i webbläsaren.',
  openBrowserButton: 'Öppna webbläsaren',
  backButton: 'Bakåt',
  forwardButton: 'Framåt',
  reloadButton: 'Ladda om',
};
