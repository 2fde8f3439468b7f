export const favorites = {
  noFavoritesMessage: 'Här samlas dina favoriter när du har lagt till dem.',
  addButton: 'Lägg till i favoriter',
  removeButton: 'Ta bort från favoriter',
};
