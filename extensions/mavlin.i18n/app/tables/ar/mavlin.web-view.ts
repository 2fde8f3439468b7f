/**
 * Arabic texts for web pages: a missing address, a link the app can't open, a page that needs the
 * browser, and the navigation buttons.
 */
export const webView = {
  noUrlErrorTitle: 'لا يوجد عنوان',
  noUrlErrorMessage: 'أدخلي عنوان ويب صحيحًا وأعيدي تحميل التطبيق.',
  unsupportedLinkTitle: 'تعذّر فتح الرابط',
  unsupportedLinkMessage: 'لا يستطيع التطبيق فتح هذا النوع من الروابط.',
  otherPage: 'موقع آخر',
  onlyInBrowserMessage: 'تُفتح هذه الصفحة في المتصفح فقط.',
  openBrowserButton: 'فتح المتصفح',
  backButton: 'رجوع',
  forwardButton: 'للأمام',
  reloadButton: 'إعادة التحميل',
};
