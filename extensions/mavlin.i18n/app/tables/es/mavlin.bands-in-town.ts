/**
 * Spanish notice that concerts can't be shown without widget code.
 */
export const bandsInTown = {
  noWidgetMessage: 'Falta el código del widget y no se pueden mostrar los conciertos',
};
