/**
 * Words the in-app browser in Hindi. A missing address, a link type the app can't open and a page
 * that needs the browser each have their own text, because the reader's next step differs.
 */
export const webView = {
  noUrlErrorTitle: 'वेब पता नहीं मिला',
  noUrlErrorMessage: 'कृपया सही वेब पता डालें और ऐप को फिर से लोड करें।',
  unsupportedLinkTitle: 'लिंक नहीं खुल पाया',
  unsupportedLinkMessage: 'ऐप इस तरह का लिंक नहीं खोल सकता।',
  otherPage: 'कोई दूसरी वेबसाइट',
  onlyInBrowserMessage: 'यह पेज सिर्फ़ ब्राउज़र में खुलता है।',
  openBrowserButton: 'ब्राउज़र खोलें',
  backButton: 'पीछे',
  forwardButton: 'आगे',
  reloadButton: 'फिर से लोड करें',
};
