/**
 * Words the favourites list in Portuguese, including its empty state.
 */
export const favorites = {
  noFavoritesMessage: 'Seus favoritos aparecem aqui quando você os adicionar.',
  addButton: 'Adicionar aos favoritos',
  removeButton: 'Remover dos favoritos',
};
