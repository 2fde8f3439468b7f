/**
 * Spanish event texts. The calendar permission question points to the settings, so its accepting
 * label opens them rather than granting access.
 */
export const events = {
  addToCalendarButton: 'AÑADIR AL CALENDARIO',
  calendarPermissionsTitle: 'Permitir el calendario',
  calendarPermissionsMessage:
    'La app no tiene permiso para usar tu calendario. ¿Quieres permitirlo ahora en los ajustes?',
  calendarPermissionsSettings: 'Abrir los ajustes',
  calendarPermissionsCancel: 'Cancelar',
  wheelchairFriendly: 'Accesible en silla de ruedas',
};
