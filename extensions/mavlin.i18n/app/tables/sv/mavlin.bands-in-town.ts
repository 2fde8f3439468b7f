/**
 * Tells Swedish readers that nothing can be shown without the concert code.
 */
export const bandsInTown = {
  noWidgetMessage: 'Koden för konserterna saknas, så det finns inget att visa',
};
