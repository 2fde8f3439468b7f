export const en = {
  mavlin: {
    'bands-in-town': {
      noWidgetMessage: "Missing widget code, can't display data",
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.bands-in-town': (typeof en.mavlin)['bands-in-town'];
  }
}
