export const liveUpdate = {
  newContentAlertTitle: 'Conteúdo novo',
  newContentAlertMessage: 'Há conteúdo novo na aplicação. Quer carregá-lo agora?',
  laterButton: 'Mais tarde',
  acceptButton: 'Sim',
};
