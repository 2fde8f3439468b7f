/**
 * Arabic theme texts. The keys under titles are identifiers; only their values are translated.
 */
export const theme = {
  titles: { Brisane: 'رمل', BrisaneBleu: 'بحر', BrisaneNoir: 'ليل', BrisaneRose: 'ورد' },
  themeChangedAlertTitle: 'تغيّر المظهر',
  themeChangedAlertMessage: 'سيُعاد تشغيل التطبيق ليظهر بالمظهر الذي اخترتِه.',
  themeChangedAlertConfirmationButton: 'إعادة التشغيل',
};
