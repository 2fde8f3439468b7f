/**
 * Offers new content in Portuguese; the yes and later labels answer its question.
 */
export const liveUpdate = {
  newContentAlertTitle: 'Conteúdo novo',
  newContentAlertMessage: 'Há conteúdo novo no app. Quer carregá-lo agora?',
  laterButton: 'Mais tarde',
  acceptButton: 'Sim',
};
