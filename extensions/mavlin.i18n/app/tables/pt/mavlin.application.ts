/**
 * Supplies the general Portuguese texts of the app: errors, empty lists, map zoom and preview
 * notices. The preview group explains what does not work there; push groups, for example, can be
 * viewed but not switched on or off, while the real app allows both. The wording is Brazilian and
 * addresses the reader as você. Capitals in the retry label are part of the text itself, and \n\n
 * starts a new paragraph in the web notice.
 */
export const application = {
  errorTitle: 'Algo deu errado',
  preview: {
    unsupportedActionMessage: 'Não é possível fazer isso na pré-visualização.',
    pushGroupsPreviewAlertTitle: 'Pré-visualização',
    pushGroupsPreviewAlertMessage:
      'As notificações não funcionam na pré-visualização. Você pode ver os grupos, mas não ativá-los nem desativá-los. Não se preocupe: no app de verdade tudo funciona.',
    noContentErrorMessage: 'Ainda não há nada aqui. Volte daqui a pouco.',
  },
  emptyCollectionErrorMessage: 'Não há nada aqui no momento.',
  emptyListMessage: 'Não encontramos nada para mostrar…',
  emptyListTitle: 'Está vazio por aqui',
  unexpectedErrorMessage: 'Ocorreu um erro inesperado.',
  tryAgainButton: 'TENTAR DE NOVO',
  configurationLoadErrorMessage: 'Não foi possível carregar a configuração do app.',
  networkErrorTitle: 'Sem conexão',
  networkErrorMessage: 'Você está sem internet. Verifique a sua rede.',
  map: 'Mapa',
  zoomInButton: 'Aproximar',
  zoomOutButton: 'Afastar',
  screenUnavailableInWebMessage:
    'Esta tela não está disponível por enquanto na pré-visualização web.\n\nPara viver a experiência completa do app que você está criando, baixe o app Previsto.',
};
