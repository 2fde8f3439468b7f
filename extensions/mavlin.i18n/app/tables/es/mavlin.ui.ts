/**
 * Spanish labels for general controls. The longer browserSettings text sends readers to the
 * browser itself to change what the page may use.
 */
export const ui = {
  ok: 'Aceptar',
  share: 'Compartir',
  copy: 'Copiar',
  copied: 'Copiado',
  loading: 'Cargando',
  options: 'Opciones',
  playVideo: 'Reproducir el vídeo',
  videoFailed: 'El vídeo no se puede reproducir en este momento.',
  browserSettings:
    'Lo que esta página puede usar, como tu ubicación, la cámara o las notificaciones, se ajusta en tu navegador, junto a la dirección.',
};
