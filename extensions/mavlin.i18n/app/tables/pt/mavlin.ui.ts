/**
 * Holds short Portuguese labels for common controls. browserSettings speaks of a page and its
 * address bar, so it suits the web and not an installed app.
 */
export const ui = {
  ok: 'OK',
  share: 'Compartilhar',
  copy: 'Copiar',
  copied: 'Copiado',
  loading: 'Carregando',
  options: 'Opções',
  playVideo: 'Reproduzir o vídeo',
  videoFailed: 'O vídeo não pode ser reproduzido no momento.',
  browserSettings:
    'O que esta página pode usar, como a sua localização, a câmera ou as notificações, é definido no seu navegador, ao lado do endereço.',
};
