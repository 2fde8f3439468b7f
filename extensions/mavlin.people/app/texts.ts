export const en = {
  mavlin: {
    people: {
      waysToReach: 'Ways to reach {{name}}',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.people': typeof en.mavlin.people;
  }
}
