/**
 * Words the checklist screen in Portuguese and the alert before sending, which warns that a sent
 * list is final. The \n puts the closing question on its own line.
 */
export const checklist = {
  checklistScreenSubmitButton: 'Enviar',
  checklistScreenHelpButton: 'Ajuda',
  contactButton: 'Escreva para nós',
  goBackButton: 'Voltar',
  saveProgressButton: 'Salvar',
  submitAlertAccept: 'Enviar',
  submitAlertCancel: 'Voltar',
  submitAlertMessage: 'Depois de enviar a sua lista, você não poderá mais mudá-la.\nQuer enviar?',
  submitAlertTitle: 'Enviar minha lista',
};
