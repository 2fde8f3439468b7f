/**
 * Bengali contact heading; the case ending hangs on {{name}} by a hyphen.
 */
export const people = { waysToReach: '{{name}}-এর সঙ্গে যোগাযোগের উপায়' };
