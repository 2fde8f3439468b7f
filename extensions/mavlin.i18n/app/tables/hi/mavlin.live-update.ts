/**
 * Offers new content in Hindi; the yes and later labels answer its question.
 */
export const liveUpdate = {
  newContentAlertTitle: 'नई सामग्री',
  newContentAlertMessage: 'ऐप में नई सामग्री आई है। क्या आप इसे अभी लोड करना चाहेंगी?',
  laterButton: 'बाद में',
  acceptButton: 'हाँ',
};
