/**
 * Explains in Portuguese why videos are missing: no key, no channel, or a daily quota used up,
 * which returns tomorrow.
 */
export const youtube = {
  noKeyMessage: 'Estes vídeos precisam de uma chave que este app não tem.',
  noChannelMessage: 'Estes vídeos não são mais encontrados.',
  quotaMessage:
    'Tanta gente pediu estes vídeos hoje que eles precisam de um descanso. Amanhã eles voltam.',
};
