export const en = {
  mavlin: {
    'live-update': {
      newContentAlertTitle: 'New content',
      newContentAlertMessage: 'New content is available in the app, would you like to load it now?',
      laterButton: 'Later',
      acceptButton: 'Yes',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.live-update': (typeof en.mavlin)['live-update'];
  }
}
