export const theme = {
  themeChangedAlertTitle: 'Nova aparência',
  themeChangedAlertMessage: 'O app será reiniciado para mostrar a aparência que você escolheu.',
  themeChangedAlertConfirmationButton: 'Reiniciar',
};
