export const AUDIO_MODAL_VIEW = { AUDIO_PLAYER: 'AUDIO_PLAYER', QUEUE_LIST: 'QUEUE_LIST' } as const;
export type AudioModalView = (typeof AUDIO_MODAL_VIEW)[keyof typeof AUDIO_MODAL_VIEW];
