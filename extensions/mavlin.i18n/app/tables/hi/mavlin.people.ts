/**
 * Heads a contact list; Hindi grammar puts {{name}} first.
 */
export const people = { waysToReach: '{{name}} से संपर्क के तरीके' };
