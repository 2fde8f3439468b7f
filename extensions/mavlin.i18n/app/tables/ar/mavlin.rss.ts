/**
 * Arabic feed texts: missing address, vanished item, empty search and message alert buttons.
 */
export const rss = {
  noUrlMessage: 'حددي عنوان المصدر ثم أعيدي فتح التطبيق.',
  itemNotFoundTitle: 'عفوًا',
  itemNotFoundMessage: 'لم يعد هذا متاحًا.',
  messageReceivedAlertView: 'عرض',
  messageReceivedAlertDismiss: 'إغلاق',
  noSearchResultsText: 'لا توجد نتائج',
};
