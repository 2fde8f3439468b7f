/**
 * Arabic contact heading; {{name}} must stay untranslated to be filled.
 */
export const people = { waysToReach: 'طرق التواصل مع {{name}}' };
