/**
 * Spanish news texts. The likes need two forms because noun and pronoun both agree with the
 * number: 1 gives 'A 1 persona le gusta', 5 gives 'A 5 personas les gusta'.
 */
export const news = {
  upNext: 'A CONTINUACIÓN',
  relatedArticlesTitle: 'También te puede interesar',
  likeButtonText: 'Me gusta',
  unlikeButtonText: 'Ya no me gusta',
  likesCount: {
    zero: '',
    one: 'A {{count}} persona le gusta',
    other: 'A {{count}} personas les gusta',
  },
  searchPlaceholder: 'Buscar…',
  emptyStartSearchListMessage: 'Escribe una palabra y buscaremos por ti.',
  emptySearchListMessage: 'No hay resultados. Prueba con otra palabra.',
  searchRequestFailedToastTitle: 'La búsqueda falló',
  searchRequestFailedToastMessage:
    'No pudimos hacer la búsqueda. Si vuelve a pasar, escribe a nuestro equipo de ayuda.',
};
