export const icalEvents = {
  noUrlMessage: 'أدخلي عنوان التقويم ثم أعيدي تحميل التطبيق.',
};
