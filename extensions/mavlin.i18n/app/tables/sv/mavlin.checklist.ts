/**
 * Words the checklist screen in Swedish and the alert before sending, which warns that a sent list
 * can't be changed. Screen and alert share the same send and back labels.
 */
export const checklist = {
  checklistScreenSubmitButton: 'Skicka in',
  checklistScreenHelpButton: 'Hjälp',
  contactButton: 'Mejla oss',
  goBackButton: 'Gå tillbaka',
  saveProgressButton: 'Spara',
  submitAlertAccept: 'Skicka in',
  submitAlertCancel: 'Gå tillbaka',
  submitAlertMessage:
    'När du har skickat in listan kan du inte ändra den längre.\nVill du skicka in den?',
  submitAlertTitle: 'Skicka in checklistan',
};
