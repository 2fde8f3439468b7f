/** Where the app words a text otherwise than the extension that shows it. */
export const en = {
  mavlin: {
    // The platform speaks to the owner of an app here, but it is a reader who sees an empty list.
    application: {
      preview: { noContentErrorMessage: 'Nothing here yet. Please look again a little later.' },
    },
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
