/**
 * Bengali permission texts. The alarm rationale explains the need for timely reminders and says
 * the choice can be changed in settings.
 */
export const permissions = {
  cancel: 'বাতিল করুন',
  missingPermissionsTitle: 'অনুমতি দরকার',
  missingPermissionsMessage: 'ফোনের সেটিংসে গিয়ে অ্যাপটিকে প্রয়োজনীয় অনুমতি দিন।',
  alarmPermissionRationale:
    'আপনাকে ঠিক সময়ে মনে করিয়ে দিতে অ্যাপটির অ্যালার্ম দেওয়ার অনুমতি দরকার। সেটিংসে গিয়ে যেকোনো সময় এটি চালু বা বন্ধ করতে পারবেন।',
  openSettings: 'সেটিংস খুলুন',
};
