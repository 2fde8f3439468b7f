/**
 * Gives the themes Portuguese display names. The keys in titles identify the themes and stay the
 * same in each language.
 */
export const theme = {
  titles: { Brisane: 'Areia', BrisaneBleu: 'Mar', BrisaneNoir: 'Noite', BrisaneRose: 'Rosa' },
  themeChangedAlertTitle: 'Nova aparência',
  themeChangedAlertMessage: 'O app será reiniciado para mostrar a aparência que você escolheu.',
  themeChangedAlertConfirmationButton: 'Reiniciar',
};
