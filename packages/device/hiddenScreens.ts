import { platform } from './platform';

/**
 * Whether hidden screens are removed from the view tree. On Android they aren't: web views and maps
 * would lose their content.
 */
export const detachInactiveScreens = platform !== 'android';
