export const people = { waysToReach: 'Så når du {{name}}' };
