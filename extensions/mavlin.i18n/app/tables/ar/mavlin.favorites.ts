export const favorites = {
  noFavoritesMessage: 'ستظهر مفضلاتكِ هنا بعد أن تضيفيها.',
  addButton: 'إضافة إلى المفضلة',
  removeButton: 'إزالة من المفضلة',
};
