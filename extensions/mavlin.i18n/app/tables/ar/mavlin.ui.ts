/**
 * Short Arabic labels shared by general controls, plus video failure.
 */
export const ui = {
  ok: 'حسنًا',
  share: 'مشاركة',
  copy: 'نسخ',
  copied: 'تم النسخ',
  loading: 'جارٍ التحميل',
  options: 'خيارات',
  playVideo: 'تشغيل الفيديو',
  videoFailed: 'لا يمكن تشغيل الفيديو حاليًا.',
};
