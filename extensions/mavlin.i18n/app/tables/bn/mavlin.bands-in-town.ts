/**
 * Bengali notice that nothing can be shown without widget code.
 */
export const bandsInTown = {
  noWidgetMessage: 'উইজেটের কোড নেই, তাই কিছু দেখানো যাচ্ছে না',
};
