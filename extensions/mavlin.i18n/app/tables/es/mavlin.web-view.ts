/**
 * Spanish texts for web pages: a missing address, a kind of link the app can't open, a page that
 * needs the browser, and the navigation buttons.
 */
export const webView = {
  noUrlErrorTitle: 'Falta la dirección',
  noUrlErrorMessage: 'Escribe una dirección web válida y vuelve a cargar la app.',
  unsupportedLinkTitle: 'No se pudo abrir el enlace',
  unsupportedLinkMessage: 'La app no puede abrir este tipo de enlace.',
  otherPage: 'Otro sitio web',
  onlyInBrowserMessage: 'Esta página solo se abre en el navegador.',
  openBrowserButton: 'Abrir el navegador',
  backButton: 'Atrás',
  forwardButton: 'Adelante',
  reloadButton: 'Volver a cargar',
};
