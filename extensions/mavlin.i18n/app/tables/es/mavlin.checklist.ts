/**
 * Spanish checklist texts. The submit alert warns that a sent list can't be changed, then asks
 * after the \n.
 */
export const checklist = {
  checklistScreenSubmitButton: 'Enviar',
  checklistScreenHelpButton: 'Ayuda',
  contactButton: 'Escríbenos un correo',
  goBackButton: 'Volver',
  saveProgressButton: 'Guardar',
  submitAlertAccept: 'Enviar',
  submitAlertCancel: 'Volver',
  submitAlertMessage: 'Cuando envíes tu lista, ya no podrás cambiarla.\n¿Quieres enviarla?',
  submitAlertTitle: 'Enviar mi lista',
};
