/**
 * Holds the Hindi event texts. The calendar permission message ends in a question, which the
 * settings and cancel labels have to answer.
 */
export const events = {
  addToCalendarButton: 'कैलेंडर में जोड़ें',
  calendarPermissionsTitle: 'कैलेंडर की अनुमति दें',
  calendarPermissionsMessage: 'ऐप को आपके कैलेंडर की अनुमति नहीं है। क्या आप अभी सेटिंग में अनुमति देना चाहती हैं?',
  calendarPermissionsSettings: 'सेटिंग खोलें',
  calendarPermissionsCancel: 'रद्द करें',
  wheelchairFriendly: 'व्हीलचेयर से जा सकते हैं',
};
