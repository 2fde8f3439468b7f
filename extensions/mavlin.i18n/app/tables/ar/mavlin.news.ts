/**
 * Arabic news texts, addressing the reader as a woman. The singular likes text spells out its
 * number, while the plural fills {{count}}: 5 gives 'أعجب 5 من الأشخاص'.
 */
export const news = {
  upNext: 'التالي',
  relatedArticlesTitle: 'مقالات ذات صلة',
  likeButtonText: 'أعجبني',
  unlikeButtonText: 'إلغاء الإعجاب',
  likesCount: { zero: '', one: 'أعجب شخصًا واحدًا', other: 'أعجب {{count}} من الأشخاص' },
  searchPlaceholder: 'بحث…',
  emptyStartSearchListMessage: 'اكتبي كلمة وسنبحث لكِ عنها.',
  emptySearchListMessage: 'لا توجد نتائج. جرّبي كلمة أخرى.',
  searchRequestFailedToastTitle: 'تعذّر البحث',
  searchRequestFailedToastMessage: 'لم نتمكن من إجراء البحث. إذا تكرر ذلك، فتواصلي مع فريق الدعم.',
};
