/**
 * Tells the browser which language it shows, so that it is read aloud and broken into lines as
 * such. A phone app has no such place.
 */
export const setPageLanguage = (_locale: string): void => {};
