import type { AppState, UnknownAction } from '@mavlin/core';
import { ext } from '../ext';
import type { postUnanswered, statusAdded } from './actions';
import { POST_UNANSWERED, STATUS_ADDED } from './constants';
import type { SocialState, UnansweredPost } from './types';

/**
 * What she has sent without an answer. Once something of hers has arrived in the same place, she
 * sees there what had arrived before.
 */
export function unansweredPosts(
  posts: SocialState['unansweredPosts'] = [],
  action: UnknownAction,
): SocialState['unansweredPosts'] {
  const { type, payload } = action as ReturnType<typeof postUnanswered | typeof statusAdded>;
  if (type === POST_UNANSWERED) return [...posts, payload];
  if (type !== STATUS_ADDED || !posts.length) return posts;
  return posts.filter(({ statusId }) => statusId !== payload.status.in_reply_to_status_id);
}

/** Whether she has sent this very post before, and nobody knows what became of it. */
export const findUnansweredPost = (
  state: AppState,
  { text, attachmentUri, statusId }: Omit<UnansweredPost, 'sentAt' | 'formerIds'>,
): UnansweredPost | undefined =>
  state[ext()].unansweredPosts.find(
    (post) =>
      post.text === text && post.attachmentUri === attachmentUri && post.statusId === statusId,
  );
