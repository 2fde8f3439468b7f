/**
 * Arabic texts for asking permissions. The alarm rationale gives timely reminders as the reason
 * and says permission can be withdrawn.
 */
export const permissions = {
  cancel: 'إلغاء',
  missingPermissionsTitle: 'نحتاج إلى إذنكِ',
  missingPermissionsMessage: 'اسمحي بما يحتاج إليه التطبيق من إعدادات الهاتف.',
  alarmPermissionRationale:
    'لتذكيركِ في الوقت المناسب، يحتاج التطبيق إلى إذن لضبط المنبّهات. يمكنكِ منح الإذن أو سحبه من الإعدادات في أي وقت.',
  openSettings: 'فتح الإعدادات',
};
