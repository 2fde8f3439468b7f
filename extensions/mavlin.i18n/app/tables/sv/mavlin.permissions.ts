export const permissions = {
  cancel: 'Avbryt',
  missingPermissionsTitle: 'Tillåtelse saknas',
  missingPermissionsMessage: 'Tillåt det som appen behöver i telefonens inställningar.',
  alarmPermissionRationale:
    'För att påminna dig i rätt tid behöver appen få ställa alarm. Du tillåter det i inställningarna och kan ändra dig när som helst.',
  openSettings: 'Öppna inställningar',
};
