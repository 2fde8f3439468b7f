import { platform } from './platform';

/**
 * Screens that nobody sees leave the view tree, but not on Android: what web views and maps show
 * would be lost there.
 */
export const detachInactiveScreens = platform !== 'android';
