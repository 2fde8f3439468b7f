export const ui = {
  ok: 'Aceptar',
  share: 'Compartir',
  copy: 'Copiar',
  copied: 'Copiado',
  loading: 'Cargando',
  options: 'Opciones',
  playVideo: 'Reproducir el vídeo',
  videoFailed: 'El vídeo no se puede reproducir en este momento.',
};
