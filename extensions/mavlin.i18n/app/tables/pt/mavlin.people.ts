/**
 * Heads a contact list; Portuguese puts {{name}} last, after the preposition.
 */
export const people = { waysToReach: 'Formas de falar com {{name}}' };
