/**
 * Covers a feed without an address, an item that is gone and an empty search, in Hindi.
 */
export const rss = {
  noUrlMessage: 'फ़ीड का पता दें और ऐप फिर से खोलें।',
  itemNotFoundTitle: 'ओह',
  itemNotFoundMessage: 'यह अब उपलब्ध नहीं है।',
  messageReceivedAlertView: 'देखें',
  messageReceivedAlertDismiss: 'बंद करें',
  noSearchResultsText: 'कुछ नहीं मिला',
};
