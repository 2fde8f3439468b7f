/**
 * Spanish permission texts. The alarm rationale gives punctual reminders as the reason and says
 * the choice can be changed at any time.
 */
export const permissions = {
  cancel: 'Cancelar',
  missingPermissionsTitle: 'Falta un permiso',
  missingPermissionsMessage: 'Permite lo que la app necesita en los ajustes del teléfono.',
  alarmPermissionRationale:
    'Para avisarte a la hora justa, la app necesita permiso para programar alarmas. Puedes darlo en los ajustes y cambiarlo cuando quieras.',
  openSettings: 'Abrir los ajustes',
};
