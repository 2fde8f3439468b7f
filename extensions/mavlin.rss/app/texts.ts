export const en = {
  mavlin: {
    rss: {
      noUrlMessage: 'Please specify RSS feed URL and reload the app.',
      itemNotFoundTitle: 'Oops',
      itemNotFoundMessage: 'That item is no longer available.',
      messageReceivedAlertView: 'View',
      messageReceivedAlertDismiss: 'Dismiss',
      noSearchResultsText: 'No results found',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.rss': typeof en.mavlin.rss;
  }
}
