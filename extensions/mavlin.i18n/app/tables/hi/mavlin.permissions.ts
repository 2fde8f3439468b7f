/**
 * Asks in Hindi for missing permissions. The alarm text gives timely reminders as the reason and
 * says the choice can be changed in settings at any time.
 */
export const permissions = {
  cancel: 'रद्द करें',
  missingPermissionsTitle: 'अनुमति चाहिए',
  missingPermissionsMessage: 'कृपया फ़ोन की सेटिंग में ऐप को ज़रूरी अनुमति दें।',
  alarmPermissionRationale:
    'आपको सही समय पर याद दिलाने के लिए ऐप को अलार्म लगाने की अनुमति चाहिए। आप इसे सेटिंग में कभी भी चालू या बंद कर सकती हैं।',
  openSettings: 'सेटिंग खोलें',
};
