export const en = {
  mavlin: {
    'web-view': {
      noUrlErrorTitle: 'No URL',
      noUrlErrorMessage: 'Please enter a valid URL and reload your app.',
      unsupportedLinkTitle: 'Failed to open link',
      unsupportedLinkMessage: 'Unsupported link type',
      backButton: 'Back',
      forwardButton: 'Forward',
      reloadButton: 'Reload',
    },
  },
};
