export const en = {
  mavlin: {
    people: {
      waysToReach: 'Ways to reach {{name}}',
    },
  },
} as const;

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.people': typeof en.mavlin.people;
  }
}
