/**
 * Spanish theme texts. The keys under titles must keep their spelling; the values are what is
 * translated.
 */
export const theme = {
  titles: { Brisane: 'Arena', BrisaneBleu: 'Mar', BrisaneNoir: 'Noche', BrisaneRose: 'Rosa' },
  themeChangedAlertTitle: 'Nuevo aspecto',
  themeChangedAlertMessage: 'La app se reiniciará para mostrar el aspecto que elegiste.',
  themeChangedAlertConfirmationButton: 'Reiniciar',
};
