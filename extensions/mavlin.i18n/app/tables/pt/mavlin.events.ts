export const events = {
  addToCalendarButton: 'ADICIONAR AO CALENDÁRIO',
  calendarPermissionsTitle: 'Permitir o calendário',
  calendarPermissionsMessage: 'O aplicativo não pode usar seu calendário. Quer permitir agora nas configurações?',
  calendarPermissionsSettings: 'Abrir configurações',
  calendarPermissionsCancel: 'Cancelar',
  wheelchairFriendly: 'Acessível para cadeira de rodas',
};
