/** The container of each row. On phones the list uses React Native's own. */
export const ListCell = undefined;
