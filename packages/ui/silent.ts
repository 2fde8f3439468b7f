/** Props that hide a visible text from screen readers. */
export const SILENT = { accessible: false };
