/**
 * Spanish code scanning texts. {{url}} takes the scanned link; a code that leads to no page has
 * its own message, with no slot.
 */
export const camera = {
  cancelButtonLabel: 'Cancelar',
  changePermissionsButton: 'Cambiar permisos',
  codeMissingUrlMessage: 'Este código no lleva a ninguna página',
  codeScannedMessage: 'Enlace del código: {{url}}',
  codeScannedTitle: 'Código leído',
  missingPermissionAlertTitle: 'Falta el permiso de la cámara',
  openButtonLabel: 'Abrir',
  openSettingsButtonLabel: 'Abrir ajustes',
  permissionNotGranted: 'La app necesita la cámara para leer el código.',
};
