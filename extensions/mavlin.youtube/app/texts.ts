export const en = {
  mavlin: {
    youtube: {
      noKeyMessage: 'These videos need a key that this app was built without.',
      noChannelMessage: "These videos can't be found any more.",
      quotaMessage:
        'These videos have been asked for so often today that they need a rest. They are back tomorrow.',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.youtube': typeof en.mavlin.youtube;
  }
}
