export const en = {
  mavlin: {
    news: {
      upNext: 'UP NEXT',
      relatedArticlesTitle: 'Related articles',
      likeButtonText: 'Like',
      unlikeButtonText: 'Unlike',
      likesCount: {
        zero: '',
        one: '{{count}} user liked this',
        other: '{{count}} users liked this',
      },
      searchPlaceholder: 'Search...',
      emptyStartSearchListMessage: 'Enter a search term to find results.',
      emptySearchListMessage: 'No results found. Try a different search term.',
      searchFailedMessage: "The search isn't working at the moment.",
      searchRequestFailedToastTitle: 'Search failed',
      searchRequestFailedToastMessage:
        "We couldn't process your search request. If the issue continues, contact our support team for assistance.",
    },
  },
} as const;

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.news': typeof en.mavlin.news;
  }
}
