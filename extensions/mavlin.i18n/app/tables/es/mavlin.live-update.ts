/**
 * Spanish prompt offering to load new content now or later.
 */
export const liveUpdate = {
  newContentAlertTitle: 'Contenido nuevo',
  newContentAlertMessage: 'Hay contenido nuevo en la app. ¿Quieres cargarlo ahora?',
  laterButton: 'Más tarde',
  acceptButton: 'Sí',
};
