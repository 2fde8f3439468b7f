export const en = {
  mavlin: {
    'web-view': {
      noUrlErrorTitle: 'No URL',
      noUrlErrorMessage: 'Please enter a valid URL and reload your app.',
      unsupportedLinkTitle: 'Failed to open link',
      unsupportedLinkMessage: 'Unsupported link type',
      otherPage: 'Another website',
      onlyInBrowserMessage: 'This page opens in your browser only.',
      openBrowserButton: 'Open browser',
      pageMissingButton: 'No page to be seen? Open it in a new tab',
      backButton: 'Back',
      forwardButton: 'Forward',
      reloadButton: 'Reload',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.web-view': (typeof en.mavlin)['web-view'];
  }
}
