/**
 * Spanish contact heading; {{name}} must stay untranslated to be filled.
 */
export const people = { waysToReach: 'Formas de contactar con {{name}}' };
