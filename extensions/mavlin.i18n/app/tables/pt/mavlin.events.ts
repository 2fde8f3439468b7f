/**
 * Holds the Portuguese event texts. The permission message asks whether to allow the calendar in
 * settings now, so its two button labels must work as answers.
 */
export const events = {
  addToCalendarButton: 'ADICIONAR AO CALENDÁRIO',
  calendarPermissionsTitle: 'Permitir o calendário',
  calendarPermissionsMessage:
    'O app não tem permissão para usar o seu calendário. Quer permitir agora nos ajustes?',
  calendarPermissionsSettings: 'Abrir os ajustes',
  calendarPermissionsCancel: 'Cancelar',
  wheelchairFriendly: 'Acessível para cadeira de rodas',
};
