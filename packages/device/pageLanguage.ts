/**
 * Sets the language of the page, by which the browser chooses the voice and breaks the lines. A
 * phone needs nothing like it.
 */
export const setPageLanguage = (_locale: string): void => {};
