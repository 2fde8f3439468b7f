export const en = {
  mavlin: {
    people: {
      waysToReach: 'Ways to reach {{name}}',
    },
  },
};
