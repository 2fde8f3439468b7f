/**
 * Words the episode lists and their action menu in Portuguese. Download, in progress and delete
 * describe successive states of one episode, and the two favourite labels are opposites. The
 * delete texts speak only of the copy on the phone, so they should not suggest that the episode
 * itself is gone.
 */
export const podcast = {
  actionSheetCancelOption: 'Cancelar',
  actionSheetDeleteOption: 'Excluir o download',
  actionSheetDownloadOption: 'Baixar',
  actionSheetDownloadInProgress: 'Baixando…',
  actionSheetFavorite: 'Adicionar aos favoritos',
  actionSheetShareOption: 'Compartilhar',
  actionSheetUnfavorite: 'Remover dos favoritos',
  fetchFailedTitle: 'Algo deu errado',
  fetchFailedMessage:
    'Não foi possível carregar. Verifique a sua conexão com a internet e tente de novo.',
  episodeDownloadSuccessTitle: 'Download concluído',
  episodeDownloadSuccessMessage: 'O episódio já está no seu celular.',
  episodeDeleteTitle: 'Episódio removido',
  episodeDeleteMessage: 'O episódio não está mais no seu celular.',
  moreButton: 'Mais',
  playAllButton: 'Reproduzir todos os episódios',
  noFavoritesMessage: 'Seus episódios favoritos ficam aqui.',
};
