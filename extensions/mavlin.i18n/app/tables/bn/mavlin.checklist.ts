/**
 * Bengali checklist texts. The submit alert warns that answers become final, then asks for
 * confirmation after the \n.
 */
export const checklist = {
  checklistScreenSubmitButton: 'জমা দিন',
  checklistScreenHelpButton: 'সাহায্য',
  contactButton: 'আমাদের ইমেইল করুন',
  goBackButton: 'ফিরে যান',
  saveProgressButton: 'সেভ করুন',
  submitAlertAccept: 'জমা দিন',
  submitAlertCancel: 'ফিরে যান',
  submitAlertMessage: 'চেকলিস্ট জমা দেওয়ার পর আর বদলাতে পারবেন না।\nআপনি কি জমা দিতে চান?',
  submitAlertTitle: 'চেকলিস্ট জমা দিন',
};
