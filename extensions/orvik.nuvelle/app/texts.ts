const stores = ['📲 Android', '{{android}}', '', '🍏 iOS', '{{ios}}'];

export const en = {
  orvik: {
    nuvelle: {
      shareButtonTitle: 'Share',
      shareArticleAndAppMessage: [
        "You'll love this article I found on nuvelle:",
        '{{title}}.',
        '',
        'Discover more - and download nuvelle for free here:',
        '',
        ...stores,
      ].join('\n'),
      shareAppMessage: [
        'This app has been a wonderful companion on my pregnancy and motherhood journey! 🤰💕',
        'Download it now and join a community of moms and moms-to-be:',
        '',
        ...stores,
      ].join('\n'),
    },
  },
};
