/** Where the app words a text otherwise than the extension that shows it. */
export const en = {
  mavlin: {
    social: {
      emptySearchListTitle: 'It’s empty in here',
      emptyStartSearchListTitle: 'Search user profiles',
      emptyStartSearchListMessage: 'You can find user profiles by typing their name.',
      discardStatusAlertTitle: 'Discard post',
      discardStatusAlertMessage: 'Your post will be discarded. Are you sure?',
    },
    'user-profile': { submitFormButtonTitle: 'Send form' },
  },
};
