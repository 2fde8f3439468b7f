import { navigateTo, openInModal } from 'mavlin.navigation';
import { ext } from '../ext';

export interface StatusParams {
  statusId: number;
  /** She wants to write something below it. */
  focusAddCommentInputOnMount?: boolean;
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.social.StatusDetailsScreen': StatusParams;
  }
}

/** Opens a status with its comments: behind the wall, or else over the whole app. */
export function openStatus(params: StatusParams, from: 'wall' | 'anywhere' = 'wall'): void {
  const open = from === 'wall' ? navigateTo : openInModal;
  open(ext('StatusDetailsScreen'), { ...params });
}
