/**
 * Words articles, likes and search in Portuguese. Noun and verb both change with the number in
 * likesCount: "1 pessoa curtiu", but "5 pessoas curtiram". An untouched search, one without
 * results and a failed one each get their own message.
 */
export const news = {
  upNext: 'A SEGUIR',
  relatedArticlesTitle: 'Leia também',
  likeButtonText: 'Curtir',
  unlikeButtonText: 'Descurtir',
  likesCount: { zero: '', one: '{{count}} pessoa curtiu', other: '{{count}} pessoas curtiram' },
  searchPlaceholder: 'Buscar…',
  emptyStartSearchListMessage: 'Escreva uma palavra e nós buscamos para você.',
  emptySearchListMessage: 'Nenhum resultado. Tente outra palavra.',
  searchRequestFailedToastTitle: 'A busca falhou',
  searchRequestFailedToastMessage:
    'Não conseguimos fazer a busca. Se acontecer de novo, fale com a nossa equipe de suporte.',
};
