export const en = {
  mavlin: {
    favorites: {
      noFavoritesMessage: 'This screen will list your favorites once you add them.',
      addButton: 'Add to favorites',
      removeButton: 'Remove from favorites',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.favorites': typeof en.mavlin.favorites;
  }
}
