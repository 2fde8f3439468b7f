export const camera = {
  cancelButtonLabel: 'إلغاء',
  changePermissionsButton: 'تغيير الأذونات',
  codeMissingUrlMessage: 'لا يحتوي هذا الرمز على رابط',
  codeScannedMessage: 'رابط الرمز: {{url}}',
  codeScannedTitle: 'تمت قراءة الرمز',
  missingPermissionAlertTitle: 'الكاميرا غير مسموح بها',
  openButtonLabel: 'فتح',
  openSettingsButtonLabel: 'فتح الإعدادات',
  permissionNotGranted: 'يحتاج التطبيق إلى الكاميرا لقراءة الرمز.',
};
