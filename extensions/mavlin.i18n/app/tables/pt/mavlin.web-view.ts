/**
 * Words the in-app browser in Portuguese. It keeps apart a missing address, a link type the app
 * can't open and a page that opens only in the browser, since each asks something different of the
 * reader.
 */
export const webView = {
  noUrlErrorTitle: 'Falta o endereço',
  noUrlErrorMessage: 'Escreva um endereço válido e recarregue o app.',
  unsupportedLinkTitle: 'Não foi possível abrir o link',
  unsupportedLinkMessage: 'O app não consegue abrir este tipo de link.',
  otherPage: 'Outro site',
  onlyInBrowserMessage: 'Esta página só abre no navegador.',
  openBrowserButton: 'Abrir o navegador',
  backButton: 'Voltar',
  forwardButton: 'Avançar',
  reloadButton: 'Recarregar',
};
