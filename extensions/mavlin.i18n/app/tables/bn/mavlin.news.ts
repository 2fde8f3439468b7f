/**
 * Bengali news texts. The one and other forms read the same because the wording doesn't change
 * with number: 1 gives '1 জন এটি পছন্দ করেছেন', and 5 changes just the digit.
 */
export const news = {
  upNext: 'এরপর পড়ুন',
  relatedArticlesTitle: 'আরও পড়ুন',
  likeButtonText: 'পছন্দ করুন',
  unlikeButtonText: 'পছন্দ তুলে নিন',
  likesCount: {
    zero: '',
    one: '{{count}} জন এটি পছন্দ করেছেন',
    other: '{{count}} জন এটি পছন্দ করেছেন',
  },
  searchPlaceholder: 'খুঁজুন…',
  emptyStartSearchListMessage: 'একটি শব্দ লিখুন, আমরা আপনার জন্য খুঁজে দেব।',
  emptySearchListMessage: 'কিছু পাওয়া যায়নি। অন্য কোনো শব্দ লিখে দেখুন।',
  searchRequestFailedToastTitle: 'খোঁজা যায়নি',
  searchRequestFailedToastMessage:
    'এখন খোঁজা সম্ভব হয়নি। আবার এমন হলে আমাদের সহায়তা দলের সঙ্গে যোগাযোগ করুন।',
};
