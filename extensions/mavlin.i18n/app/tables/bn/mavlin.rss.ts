/**
 * Bengali feed texts: missing address, vanished item, empty search and message alert buttons.
 */
export const rss = {
  noUrlMessage: 'ফিডের ঠিকানা দিন এবং অ্যাপটি আবার খুলুন।',
  itemNotFoundTitle: 'ওহো',
  itemNotFoundMessage: 'এটি আর নেই।',
  messageReceivedAlertView: 'দেখুন',
  messageReceivedAlertDismiss: 'বন্ধ করুন',
  noSearchResultsText: 'কিছু পাওয়া যায়নি',
};
