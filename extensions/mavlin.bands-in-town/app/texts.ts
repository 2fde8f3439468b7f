export const en = {
  mavlin: {
    'bands-in-town': {
      noWidgetMessage: "Missing widget code, can't display data",
    },
  },
};
