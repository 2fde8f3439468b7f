export const ui = {
  ok: 'OK',
  share: 'Compartilhar',
  copy: 'Copiar',
  copied: 'Copiado',
  loading: 'Carregando',
  options: 'Opções',
  playVideo: 'Reproduzir o vídeo',
  videoFailed: 'O vídeo não pode ser reproduzido no momento.',
};
