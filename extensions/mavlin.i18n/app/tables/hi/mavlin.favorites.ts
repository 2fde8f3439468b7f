/**
 * Words the favourites list in Hindi, including its empty state.
 */
export const favorites = {
  noFavoritesMessage: 'आप जो कुछ पसंदीदा में जोड़ेंगी, वह यहाँ दिखेगा।',
  addButton: 'पसंदीदा में जोड़ें',
  removeButton: 'पसंदीदा से हटाएँ',
};
