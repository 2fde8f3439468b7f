/**
 * Tells Portuguese readers that concerts can't be shown without the widget code.
 */
export const bandsInTown = {
  noWidgetMessage: 'Falta o código do widget, não há como mostrar os concertos',
};
