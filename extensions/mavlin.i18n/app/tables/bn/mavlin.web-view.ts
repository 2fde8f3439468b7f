/**
 * Bengali texts for web pages: a missing address, a link the app can't open, a page that needs the
 * browser, and the navigation buttons.
 */
export const webView = {
  noUrlErrorTitle: 'ওয়েব ঠিকানা নেই',
  noUrlErrorMessage: 'সঠিক ওয়েব ঠিকানা দিয়ে অ্যাপটি আবার লোড করুন।',
  unsupportedLinkTitle: 'লিংকটি খোলা যায়নি',
  unsupportedLinkMessage: 'অ্যাপটি এ ধরনের লিংক খুলতে পারে না।',
  otherPage: 'অন্য একটি ওয়েবসাইট',
  onlyInBrowserMessage: 'এই পাতাটি শুধু ব্রাউজারে খোলে।',
  openBrowserButton: 'ব্রাউজার খুলুন',
  backButton: 'পেছনে',
  forwardButton: 'সামনে',
  reloadButton: 'আবার লোড করুন',
};
