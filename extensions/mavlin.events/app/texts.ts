export const en = {
  mavlin: {
    events: {
      addToCalendarButton: 'ADD TO CALENDAR',
      calendarPermissionsTitle: 'Grant calendar access',
      calendarPermissionsMessage:
        'You disabled calendar access for this application. Do you want to enable it in settings now?',
      calendarPermissionsSettings: 'Go to Settings',
      calendarPermissionsCancel: 'Cancel',
      wheelchairFriendly: 'Wheelchair friendly',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.events': typeof en.mavlin.events;
  }
}
