export const theme = {
  themeChangedAlertTitle: 'Nueva apariencia',
  themeChangedAlertMessage: 'La app se reiniciará para mostrar la apariencia que elegiste.',
  themeChangedAlertConfirmationButton: 'Reiniciar',
};
