export const theme = {
  titles: { Brisane: 'Sand', BrisaneBleu: 'Hav', BrisaneNoir: 'Natt', BrisaneRose: 'Ros' },
  themeChangedAlertTitle: 'Nytt utseende',
  themeChangedAlertMessage: 'Appen startas om så att det nya utseendet syns överallt.',
  themeChangedAlertConfirmationButton: 'Starta om',
};
