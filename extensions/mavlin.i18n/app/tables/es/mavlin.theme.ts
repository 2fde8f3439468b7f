export const theme = {
  titles: { Brisane: 'Arena', BrisaneBleu: 'Mar', BrisaneNoir: 'Noche', BrisaneRose: 'Rosa' },
  themeChangedAlertTitle: 'Nueva apariencia',
  themeChangedAlertMessage: 'La app se reiniciará para mostrar la apariencia que elegiste.',
  themeChangedAlertConfirmationButton: 'Reiniciar',
};
