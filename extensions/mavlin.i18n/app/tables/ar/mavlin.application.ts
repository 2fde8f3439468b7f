export const application = {
  errorTitle: 'حدث خطأ',
  preview: {
    unsupportedActionMessage: 'لا يمكن القيام بذلك في المعاينة.',
    pushGroupsPreviewAlertTitle: 'المعاينة',
    pushGroupsPreviewAlertMessage:
      'لا تعمل الإشعارات في المعاينة. يمكنكِ رؤية المجموعات، لكن لا يمكنكِ تفعيلها أو إيقافها. لا تقلقي، كل شيء يعمل في التطبيق الفعلي.',
    noContentErrorMessage: 'لا يوجد شيء هنا بعد. عودي بعد قليل.',
  },
  emptyCollectionErrorMessage: 'لا يوجد شيء هنا في الوقت الحالي.',
  emptyListMessage: 'لم نجد شيئًا لعرضه…',
  emptyListTitle: 'لا يوجد شيء هنا بعد',
  unexpectedErrorMessage: 'حدث خطأ غير متوقع.',
  tryAgainButton: 'حاولي مرة أخرى',
  configurationLoadErrorMessage: 'تعذّر تحميل إعدادات التطبيق.',
  networkErrorTitle: 'لا يوجد اتصال',
  networkErrorMessage: 'لا يوجد اتصال بالإنترنت. تحقّقي من الشبكة.',
  map: 'الخريطة',
  zoomInButton: 'تكبير',
  zoomOutButton: 'تصغير',
  screenUnavailableInWebMessage:
    'هذه الشاشة غير متاحة حاليًا في معاينة الويب.\n\nلتجربة التطبيق الذي تُنشئينه كاملًا، نزّلي تطبيق Previsto.',
};
