export const checklist = {
  checklistScreenSubmitButton: 'إرسال',
  checklistScreenHelpButton: 'مساعدة',
  contactButton: 'راسلينا بالبريد الإلكتروني',
  goBackButton: 'رجوع',
  saveProgressButton: 'حفظ',
  submitAlertAccept: 'إرسال',
  submitAlertCancel: 'رجوع',
  submitAlertMessage: 'بعد إرسال قائمتكِ لن تتمكني من تعديلها.\nهل تريدين إرسالها؟',
  submitAlertTitle: 'إرسال القائمة',
};
