export const SILENT = { 'aria-hidden': true };
