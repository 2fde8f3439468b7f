import type { AppState, Thunk } from '@mavlin/core';
import { overHttps, type RequestAction, type SuccessAction } from '@mavlin/vorsa-io';
import { doOnce, getAppId, isRefusal } from 'mavlin.application';
import { getUser } from 'mavlin.auth';
import {
  findUnansweredPost,
  getCommentsForStatus,
  getStatuses,
  getWallStatus,
  postUnanswered,
  statusAdded,
  type PostAttachment,
  type SocialStatus,
  type UnansweredPost,
} from '../state';
import { readPage, readStatus } from '../state/readStatus';
import { ask, sendToCloud } from './requests';
import { isSameMember, resolveUsername } from './socialUser';
import {
  addressOfComments,
  addressOfStatuses,
  LARGEST_CLOCK_ERROR_MS,
  timeAhead,
} from './statuses';
import { uploadAttachment } from './uploadAttachment';

interface Post {
  readonly text: string;
  readonly attachment?: PostAttachment;
  /** The legacy ids of the members who are named in it. */
  readonly taggedUserIds: readonly number[];
  /** Of a comment: the status below which it will stand. */
  readonly statusId?: number;
}

/** The request that brings it to the service. What goes with it has been sent by then. */
const prepare =
  ({
    text,
    attachment,
    taggedUserIds,
    statusId,
  }: Post): Thunk<Promise<RequestAction<SuccessAction>>> =>
  async (dispatch, getState) => {
    const user = getUser(getState())!;
    const imageUrl = attachment && (await dispatch(uploadAttachment(attachment)));
    const data = {
      appId: getAppId(),
      username: resolveUsername(user),
      text,
      ...(taggedUserIds.length > 0 && { taggedUserIds }),
      ...(imageUrl && { imageUrl }),
    };
    if (statusId === undefined) return sendToCloud(user, 'statuses', data);

    const authorId = getWallStatus(getState(), statusId)?.user.id;
    return sendToCloud(user, `actions/comment/${statusId}`, { ...data, authorId });
  };

/** Looks for a post among those that the service holds by now. */
const findArrived =
  (post: UnansweredPost): Thunk<Promise<SocialStatus | undefined>> =>
  async (dispatch, getState) => {
    const { text, statusId, sentAt, formerIds } = post;
    const ownId = getUser(getState())?.legacyId;
    const isIt = (status: SocialStatus) =>
      status.text.trim() === text.trim() &&
      isSameMember(status.user.id, ownId) &&
      !formerIds.includes(status.id) &&
      Date.parse(status.created_at) > sentAt - LARGEST_CLOCK_ERROR_MS;

    const isComment = statusId !== undefined;
    let address: string | null = isComment
      ? addressOfComments(statusId)
      : addressOfStatuses(timeAhead());

    while (address) {
      const page = readPage((await dispatch(ask(address))).payload);
      if (!page) throw new Error("The wall's service gives no list.");
      const arrived = page.statuses.find(isIt);
      if (arrived) return arrived;
      // The newest status stands on the first page, the newest comment on the last.
      address = isComment && page.next ? overHttps(page.next) : null;
    }

    return undefined;
  };

const idsAround = (state: AppState, statusId?: number): readonly number[] =>
  (statusId === undefined ? getStatuses(state) : getCommentsForStatus(state, statusId)).map(
    ({ id }) => id,
  );

/** Sends a post, and looks whether it has arrived all the same when no good answer comes. */
const sendOnce =
  (post: Post): Thunk<Promise<SocialStatus>> =>
  async (dispatch, getState) => {
    const { text, attachment, statusId } = post;
    const request = await dispatch(prepare(post));
    const unanswered = {
      text,
      attachmentUri: attachment?.uri,
      statusId,
      sentAt: Date.now(),
      formerIds: idsAround(getState(), statusId),
    };
    // Before the answer: the app may end while it waits.
    dispatch(postUnanswered(unanswered));

    return doOnce({
      send: async () => {
        const status = readStatus((await dispatch(request)).payload);
        if (!status) throw new Error('The service has not taken what was written.');
        return status;
      },
      findResult: async (failure) =>
        isRefusal(failure) ? undefined : dispatch(findArrived(unanswered)),
    });
  };

/**
 * Posts something as the user who is signed in. Rejects when any part of it could not be sent: then
 * it can be tried again, and still stands there only once.
 */
const publish =
  (post: Post): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { text, attachment, statusId } = post;
    const earlier = findUnansweredPost(getState(), {
      text,
      attachmentUri: attachment?.uri,
      statusId,
    });
    const arrived = earlier && (await dispatch(findArrived(earlier)));
    const status = arrived ?? (await dispatch(sendOnce(post)));
    dispatch(statusAdded({ ...status, in_reply_to_status_id: statusId }));
  };

export const createStatus = (
  text: string,
  attachment?: PostAttachment,
  taggedUserIds: readonly number[] = [],
): Thunk<Promise<void>> => publish({ text, attachment, taggedUserIds });

export const createComment = (
  statusId: number,
  text: string,
  attachment?: PostAttachment,
  taggedUserIds: readonly number[] = [],
): Thunk<Promise<void>> => publish({ text, attachment, taggedUserIds, statusId });
