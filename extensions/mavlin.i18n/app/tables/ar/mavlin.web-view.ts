export const webView = {
  noUrlErrorTitle: 'لا يوجد عنوان',
  noUrlErrorMessage: 'أدخلي عنوان ويب صحيحًا وأعيدي تحميل التطبيق.',
  unsupportedLinkTitle: 'تعذّر فتح الرابط',
  unsupportedLinkMessage: 'لا يستطيع التطبيق فتح هذا النوع من الروابط.',
  backButton: 'رجوع',
  forwardButton: 'للأمام',
  reloadButton: 'إعادة التحميل',
};
