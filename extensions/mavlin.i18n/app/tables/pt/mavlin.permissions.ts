/**
 * Asks in Portuguese for missing permissions and points to the phone's settings. The alarm text
 * explains that reminders can't come on time without it and that the choice stays open.
 */
export const permissions = {
  cancel: 'Cancelar',
  missingPermissionsTitle: 'Falta uma permissão',
  missingPermissionsMessage: 'Permita o que o app precisa nos ajustes do celular.',
  alarmPermissionRationale:
    'Para avisar você na hora certa, o app precisa de permissão para programar alarmes. Você pode permitir nos ajustes e mudar quando quiser.',
  openSettings: 'Abrir os ajustes',
};
