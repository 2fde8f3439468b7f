export const en = {
  mavlin: {
    'ical-events': {
      noUrlMessage: 'Please specify an iCal URL and reload the app.',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.ical-events': (typeof en.mavlin)['ical-events'];
  }
}
