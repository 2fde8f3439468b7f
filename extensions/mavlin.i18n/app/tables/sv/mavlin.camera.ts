/**
 * Words the code scanner in Swedish, from the camera permission to opening the link. {{url}} marks
 * where the scanned link goes; a code without a link has its own message.
 */
export const camera = {
  cancelButtonLabel: 'Avbryt',
  changePermissionsButton: 'Ändra behörigheter',
  codeMissingUrlMessage: 'Koden leder inte till någon sida',
  codeScannedMessage: 'Länken i koden: {{url}}',
  codeScannedTitle: 'Koden är inläst',
  missingPermissionAlertTitle: 'Kameran är inte tillåten',
  openButtonLabel: 'Öppna',
  openSettingsButtonLabel: 'Öppna inställningar',
  permissionNotGranted: 'Appen behöver kameran för att läsa koden.',
};
