/**
 * Spanish texts for the app's general states: errors, empty lists, lost connection, map zoom and
 * preview limits, speaking to the reader as tú. The preview group holds wording for the preview,
 * where notification groups can be seen but not switched. The \n\n in the web preview text sets
 * the download advice apart as its own paragraph.
 */
export const application = {
  errorTitle: 'Algo salió mal',
  preview: {
    unsupportedActionMessage: 'Esto no se puede hacer en la vista previa.',
    pushGroupsPreviewAlertTitle: 'Vista previa',
    pushGroupsPreviewAlertMessage:
      'Las notificaciones no funcionan en la vista previa. Puedes ver los grupos, pero no activarlos ni desactivarlos. No te preocupes: en la app real todo funciona.',
    noContentErrorMessage: 'Aquí todavía no hay nada. Vuelve a mirar más tarde.',
  },
  emptyCollectionErrorMessage: 'Aquí no hay nada por ahora.',
  emptyListMessage: 'No encontramos nada que mostrar…',
  emptyListTitle: 'Esto está vacío',
  unexpectedErrorMessage: 'Ocurrió un error inesperado.',
  tryAgainButton: 'INTENTAR DE NUEVO',
  configurationLoadErrorMessage: 'No se pudo cargar la configuración de la app.',
  networkErrorTitle: 'Sin conexión',
  networkErrorMessage: 'No tienes conexión a internet. Revisa tu red.',
  map: 'Mapa',
  zoomInButton: 'Acercar',
  zoomOutButton: 'Alejar',
  screenUnavailableInWebMessage:
    'Esta pantalla no está disponible por ahora en la vista previa web.\n\nPara vivir la experiencia completa de la app que estás creando, descarga la app Previsto.',
};
