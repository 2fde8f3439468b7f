/**
 * Spanish explanations for absent videos: no key, no channel, or quota spent until tomorrow.
 */
export const youtube = {
  noKeyMessage: 'Estos vídeos necesitan una clave que esta app no tiene.',
  noChannelMessage: 'Estos vídeos ya no se encuentran.',
  quotaMessage:
    'Hoy los han pedido tantas veces que estos vídeos necesitan un descanso. Mañana vuelven.',
};
