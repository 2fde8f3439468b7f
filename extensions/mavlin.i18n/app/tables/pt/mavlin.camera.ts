/**
 * Words the code scanner in Portuguese, from the camera permission to opening the link. {{url}} is
 * replaced by the scanned link, so its spelling must not be translated.
 */
export const camera = {
  cancelButtonLabel: 'Cancelar',
  changePermissionsButton: 'Mudar permissões',
  codeMissingUrlMessage: 'Este código não leva a nenhuma página',
  codeScannedMessage: 'Link do código: {{url}}',
  codeScannedTitle: 'Código lido',
  missingPermissionAlertTitle: 'Falta a permissão da câmera',
  openButtonLabel: 'Abrir',
  openSettingsButtonLabel: 'Abrir ajustes',
  permissionNotGranted: 'O app precisa da câmera para ler o código.',
};
