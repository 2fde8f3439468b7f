export const en = {
  mavlin: {
    theme: {
      themeChangedAlertTitle: 'Theme changed',
      themeChangedAlertMessage: 'App will now be restarted to apply the newly selected theme',
      themeChangedAlertConfirmationButton: 'Restart',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.theme': typeof en.mavlin.theme;
  }
}
