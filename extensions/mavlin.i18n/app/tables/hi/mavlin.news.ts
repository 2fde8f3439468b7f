/**
 * Words articles, likes and search in Hindi. likesCount holds plural forms, and {{count}} stands
 * for the number: with 5, the other form reads "5 लोगों को यह पसंद आया". Search has separate texts
 * for nothing typed, nothing found and a failed request.
 */
export const news = {
  upNext: 'आगे पढ़ें',
  relatedArticlesTitle: 'मिलते-जुलते लेख',
  likeButtonText: 'पसंद करें',
  unlikeButtonText: 'पसंद हटाएँ',
  likesCount: {
    zero: '',
    one: '{{count}} व्यक्ति को यह पसंद आया',
    other: '{{count}} लोगों को यह पसंद आया',
  },
  searchPlaceholder: 'खोजें…',
  emptyStartSearchListMessage: 'कोई शब्द लिखें, हम आपके लिए खोजेंगे।',
  emptySearchListMessage: 'कुछ नहीं मिला। कोई दूसरा शब्द आज़माएँ।',
  searchRequestFailedToastTitle: 'खोज नहीं हो पाई',
  searchRequestFailedToastMessage:
    'हम अभी खोज नहीं पाए। अगर ऐसा फिर हो, तो हमारी सहायता टीम से संपर्क करें।',
};
