export const events = {
  addToCalendarButton: 'AÑADIR AL CALENDARIO',
  calendarPermissionsTitle: 'Permitir el calendario',
  calendarPermissionsMessage: 'La aplicación no puede usar tu calendario. ¿Quieres permitirlo ahora en los ajustes?',
  calendarPermissionsSettings: 'Ir a ajustes',
  calendarPermissionsCancel: 'Cancelar',
  wheelchairFriendly: 'Accesible en silla de ruedas',
};
