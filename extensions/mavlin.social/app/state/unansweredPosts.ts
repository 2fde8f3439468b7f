import { restoreState, type AppState, type UnknownAction } from '@mavlin/core';
import { isRecord } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import { postUnanswered, statusAdded } from './actions';
import { savedPart } from './savedPart';
import type { SocialState, UnansweredPost } from './types';

const isPost = (value: unknown): value is UnansweredPost =>
  isRecord(value) &&
  typeof value['text'] === 'string' &&
  typeof value['sentAt'] === 'number' &&
  Array.isArray(value['formerIds']);

/** Without their pictures, as the drafts come back. */
const readPosts = (saved: unknown): SocialState['unansweredPosts'] =>
  Array.isArray(saved)
    ? saved.filter(isPost).map((post) => ({ ...post, attachmentUri: undefined }))
    : [];

/**
 * What she has sent and may not have arrived. Once something of hers has arrived in the same place,
 * she sees there what had arrived before.
 */
export function unansweredPosts(
  posts: SocialState['unansweredPosts'] = [],
  action: UnknownAction,
): SocialState['unansweredPosts'] {
  if (restoreState.match(action)) return readPosts(savedPart(action, 'unansweredPosts'));
  if (postUnanswered.match(action)) return [...posts, action.payload];
  if (!statusAdded.match(action) || !posts.length) return posts;
  const { status } = action.payload;
  return posts.filter(({ statusId }) => statusId !== status.in_reply_to_status_id);
}

/** Whoever writes the same a day later means it anew. */
const LONGEST_TRY_MS = 24 * 60 * 60 * 1000;

/** Whether she has sent this very post before, and nobody knows what became of it. */
export const findUnansweredPost = (
  state: AppState,
  { text, attachmentUri, statusId }: Omit<UnansweredPost, 'sentAt' | 'formerIds'>,
): UnansweredPost | undefined =>
  state[ext()].unansweredPosts.find(
    (post) =>
      post.text === text &&
      post.attachmentUri === attachmentUri &&
      post.statusId === statusId &&
      Date.now() - post.sentAt < LONGEST_TRY_MS,
  );
