import { navigateTo, openInModal } from 'mavlin.navigation';
import { ext } from '../ext';

export interface StatusParams {
  statusId: number;
  /** Whether to open the keyboard for a new comment. */
  focusAddCommentInputOnMount?: boolean;
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.social.StatusDetailsScreen': StatusParams;
  }
}

/**
 * Opens a status with its comments: on the wall's navigation stack, or from anywhere else in a
 * modal.
 */
export function openStatus(params: StatusParams, from: 'wall' | 'anywhere' = 'wall'): void {
  const open = from === 'wall' ? navigateTo : openInModal;
  open(ext('StatusDetailsScreen'), { ...params });
}
