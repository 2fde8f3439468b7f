/**
 * Holds the Swedish event texts. The permission message asks about allowing the calendar in
 * settings, and the settings and cancel labels answer it.
 */
export const events = {
  addToCalendarButton: 'LÄGG I KALENDERN',
  calendarPermissionsTitle: 'Tillåt kalendern',
  calendarPermissionsMessage:
    'Appen får inte använda din kalender. Vill du tillåta det i inställningarna nu?',
  calendarPermissionsSettings: 'Öppna inställningar',
  calendarPermissionsCancel: 'Avbryt',
  wheelchairFriendly: 'Tillgängligt med rullstol',
};
