import { ext } from '../ext';

export const CATEGORIES_SCHEMA = 'mavlin.core.categories';
export const IMAGE_ATTACHMENTS_SCHEMA = 'mavlin.core.image-attachments';
export const VIDEO_ATTACHMENTS_SCHEMA = 'mavlin.core.video-attachments';
export const AUDIO_ATTACHMENTS_SCHEMA = 'mavlin.core.audio-attachments';

export const UPDATE_LOCATION_PERMISSION = ext('UPDATE_LOCATION_PERMISSION');
export const UPDATE_SECOND_PROMPT = ext('UPDATE_SECOND_PROMPT');
export const SET_SCREEN_STATE = ext('SET_SCREEN_STATE');
export const CLEAR_SCREEN_STATE = ext('CLEAR_SCREEN_STATE');

export const PermissionStatus = { APPROVED: 'approved', DENIED: 'denied' } as const;
