/** What stands around each row. On phones that is the toolkit's own. */
export const ListCell = undefined;
