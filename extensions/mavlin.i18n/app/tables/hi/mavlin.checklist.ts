/**
 * Words the checklist screen in Hindi and the alert before sending, which warns that a sent list
 * can't be changed. The alert buttons repeat the screen's send and back labels.
 */
export const checklist = {
  checklistScreenSubmitButton: 'भेजें',
  checklistScreenHelpButton: 'मदद',
  contactButton: 'हमें ईमेल करें',
  goBackButton: 'वापस जाएँ',
  saveProgressButton: 'सेव करें',
  submitAlertAccept: 'भेजें',
  submitAlertCancel: 'वापस जाएँ',
  submitAlertMessage: 'चेकलिस्ट भेजने के बाद आप उसे बदल नहीं सकेंगी।\nक्या आप उसे भेजना चाहती हैं?',
  submitAlertTitle: 'चेकलिस्ट भेजें',
};
