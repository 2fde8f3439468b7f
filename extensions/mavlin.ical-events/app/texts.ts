export const en = {
  mavlin: {
    'ical-events': {
      noUrlMessage: 'Please specify an iCal URL and reload the app.',
    },
  },
};
