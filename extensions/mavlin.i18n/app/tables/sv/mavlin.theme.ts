export const theme = {
  themeChangedAlertTitle: 'Nytt utseende',
  themeChangedAlertMessage: 'Appen startas om så att ditt nya utseende syns överallt.',
  themeChangedAlertConfirmationButton: 'Starta om',
};
