/**
 * Bengali favorites texts; the empty message explains what will appear.
 */
export const favorites = {
  noFavoritesMessage: 'আপনি যা প্রিয় তালিকায় যোগ করবেন, তা এখানে দেখা যাবে।',
  addButton: 'প্রিয় তালিকায় যোগ করুন',
  removeButton: 'প্রিয় তালিকা থেকে সরান',
};
