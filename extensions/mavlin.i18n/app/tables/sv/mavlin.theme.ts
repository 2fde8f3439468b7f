export const theme = {
  titles: { Brisane: 'Sand', BrisaneBleu: 'Hav', BrisaneNoir: 'Natt', BrisaneRose: 'Ros' },
  themeChangedAlertTitle: 'Nytt utseende',
  themeChangedAlertMessage: 'Appen startas om så att ditt nya utseende syns överallt.',
  themeChangedAlertConfirmationButton: 'Starta om',
};
