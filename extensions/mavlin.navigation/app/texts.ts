export const en = {
  mavlin: {
    navigation: {
      shortcuts: {},
      noContentScreenName: 'No content',
      noScreensMessage: "Sorry, this app doesn't have any screens to open.",
      androidExitMessage: 'Press the back button again to exit.',
      backButton: 'Back',
      closeButton: 'Close',
      menuButton: 'Menu',
      discardChangesTitle: 'Discard changes?',
      discardChangesMessage: 'What you have changed here is not saved yet.',
      discardChangesButton: 'Discard',
      keepEditingButton: 'Keep editing',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.navigation': typeof en.mavlin.navigation;
  }
}
