export const bandsInTown = {
  noWidgetMessage: 'رمز الأداة مفقود، ولا يمكن عرض الحفلات',
};
