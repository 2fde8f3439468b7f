/** Makes a text that can be seen no element of its own to a screen reader. */
export const SILENT = { accessible: false };
