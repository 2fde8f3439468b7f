export const news = {
  upNext: 'HÄRNÄST',
  relatedArticlesTitle: 'Läs också',
  likeButtonText: 'Gilla',
  unlikeButtonText: 'Sluta gilla',
  likesCount: {
    zero: '',
    one: '{{count}} person gillar det här',
    other: '{{count}} personer gillar det här',
  },
  searchPlaceholder: 'Sök …',
  emptyStartSearchListMessage: 'Skriv ett ord så letar vi åt dig.',
  emptySearchListMessage: 'Inga träffar. Prova ett annat ord.',
  searchRequestFailedToastTitle: 'Sökningen misslyckades',
  searchRequestFailedToastMessage:
    'Det gick inte att söka just nu. Hör av dig till vår support om det händer igen.',
};
