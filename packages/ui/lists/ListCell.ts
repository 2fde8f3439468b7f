/** What stands around each row. On phones that is React Native's own. */
export const ListCell = undefined;
