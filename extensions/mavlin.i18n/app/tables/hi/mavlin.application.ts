/**
 * Supplies the general Hindi texts of the app: errors, empty lists, map zoom and preview notices.
 * The preview group covers actions that do not work in a preview, such as switching push groups,
 * which can be seen there but not changed. Verb forms address the reader as a woman (सकती हैं), so
 * new sentences should do the same. The \n\n in the web notice splits it into two paragraphs.
 */
export const application = {
  errorTitle: 'कुछ गड़बड़ हुई',
  preview: {
    unsupportedActionMessage: 'प्रीव्यू में यह नहीं किया जा सकता।',
    pushGroupsPreviewAlertTitle: 'प्रीव्यू',
    pushGroupsPreviewAlertMessage:
      'प्रीव्यू में सूचनाएँ काम नहीं करतीं। आप समूह देख सकती हैं, पर उन्हें चालू या बंद नहीं कर सकतीं। चिंता न करें, असली ऐप में सब कुछ काम करता है।',
    noContentErrorMessage: 'यहाँ अभी कुछ नहीं है। थोड़ी देर बाद फिर देखें।',
  },
  emptyCollectionErrorMessage: 'इस समय यहाँ कुछ नहीं है।',
  emptyListMessage: 'दिखाने के लिए कुछ नहीं मिला…',
  emptyListTitle: 'यहाँ अभी कुछ नहीं है',
  unexpectedErrorMessage: 'माफ़ कीजिए, कुछ गड़बड़ हो गई।',
  tryAgainButton: 'फिर से कोशिश करें',
  configurationLoadErrorMessage: 'ऐप की सेटिंग लोड नहीं हो पाई।',
  networkErrorTitle: 'इंटरनेट नहीं है',
  networkErrorMessage: 'इंटरनेट से कनेक्शन नहीं है। कृपया अपना नेटवर्क जाँचें।',
  map: 'नक्शा',
  zoomInButton: 'बड़ा करें',
  zoomOutButton: 'छोटा करें',
  screenUnavailableInWebMessage:
    'यह स्क्रीन फ़िलहाल वेब प्रीव्यू में नहीं दिखाई जा सकती।\n\nअपने बनाए ऐप का पूरा अनुभव पाने के लिए Previsto ऐप डाउनलोड करें।',
};
