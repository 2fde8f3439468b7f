export const events = {
  addToCalendarButton: 'إضافة إلى التقويم',
  calendarPermissionsTitle: 'السماح بالوصول إلى التقويم',
  calendarPermissionsMessage:
    'لا يمكن للتطبيق استخدام تقويمكِ. هل تريدين السماح بذلك الآن من الإعدادات؟',
  calendarPermissionsSettings: 'فتح الإعدادات',
  calendarPermissionsCancel: 'إلغاء',
  wheelchairFriendly: 'مناسب للكراسي المتحركة',
};
