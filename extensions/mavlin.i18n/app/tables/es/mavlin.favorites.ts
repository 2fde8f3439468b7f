/**
 * Spanish favorites texts; the empty message says when favorites will appear.
 */
export const favorites = {
  noFavoritesMessage: 'Aquí verás tus favoritos cuando los añadas.',
  addButton: 'Añadir a favoritos',
  removeButton: 'Quitar de favoritos',
};
