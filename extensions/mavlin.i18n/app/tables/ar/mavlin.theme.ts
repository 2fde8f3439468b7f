export const theme = {
  themeChangedAlertTitle: 'تغيّر المظهر',
  themeChangedAlertMessage: 'سيُعاد تشغيل التطبيق ليظهر بالمظهر الذي اخترتِه.',
  themeChangedAlertConfirmationButton: 'إعادة التشغيل',
};
