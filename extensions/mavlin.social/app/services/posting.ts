import type { AppState, Thunk } from '@mavlin/core';
import { randomId } from '@mavlin/device';
import { overHttps, type RequestAction, type SuccessAction } from '@mavlin/vorsa-io';
import { doOnce, getAppId, isRefusal } from 'mavlin.application';
import { getUser } from 'mavlin.auth';
import {
  clearDraft,
  getCommentsForStatus,
  getDrafts,
  getStatuses,
  getWallStatus,
  idOf,
  statusAdded,
  type PostAttachment,
  type SocialDraft,
  type SocialStatus,
} from '../state';
import { readPage, readStatus } from '../state/readStatus';
import { changeDraft } from './drafts';
import { ask, sendToCloud } from './requests';
import { isSameMember, resolveUsername } from './socialUser';
import { urlOfComments, urlOfStatuses, LARGEST_CLOCK_ERROR_MS, timeAhead } from './statuses';
import { uploadAttachment } from './uploadAttachment';

/** The request that brings it to the service. What goes with it has been sent by then. */
const prepare =
  (
    { statusText, attachment, statusId }: SocialDraft,
    taggedUserIds: readonly number[],
  ): Thunk<Promise<RequestAction<SuccessAction>>> =>
  async (dispatch, getState) => {
    const user = getUser(getState())!;
    const imageUrl = attachment && (await dispatch(uploadAttachment(attachment)));
    const data = {
      appId: getAppId(),
      username: resolveUsername(user),
      text: statusText,
      ...(taggedUserIds.length > 0 && { taggedUserIds }),
      ...(imageUrl && { imageUrl }),
    };
    if (statusId === undefined) return sendToCloud(user, 'statuses', data);

    const authorId = getWallStatus(getState(), statusId)?.user.id;
    return sendToCloud(user, `actions/comment/${statusId}`, { ...data, authorId });
  };

/** Whoever writes the same a day later means it anew. */
const LONGEST_TRY_MS = 24 * 60 * 60 * 1000;

/** Looks for a draft that was sent before among the posts that the service holds by now. */
const findArrived =
  ({
    statusText,
    statusId,
    sentAt = 0,
    formerIds = [],
  }: SocialDraft): Thunk<Promise<SocialStatus | undefined>> =>
  async (dispatch, getState) => {
    if (Date.now() - sentAt > LONGEST_TRY_MS) return undefined;

    const ownId = getUser(getState())?.legacyId;
    const isIt = (status: SocialStatus) =>
      status.text.trim() === statusText.trim() &&
      isSameMember(status.user.id, ownId) &&
      !formerIds.includes(status.id) &&
      Date.parse(status.created_at) > sentAt - LARGEST_CLOCK_ERROR_MS;

    const isComment = statusId !== undefined;
    let url: string | null = isComment ? urlOfComments(statusId) : urlOfStatuses(timeAhead());

    while (url) {
      const page = readPage((await dispatch(ask(url))).payload);
      if (!page) throw new Error("The wall's service gives no list.");
      const arrived = page.statuses.find(isIt);
      if (arrived) return arrived;
      // The newest status stands on the first page, the newest comment on the last.
      url = isComment && page.next ? overHttps(page.next) : null;
    }

    return undefined;
  };

const idsAround = (state: AppState, statusId?: number): readonly number[] =>
  (statusId === undefined ? getStatuses(state) : getCommentsForStatus(state, statusId)).map(
    ({ id }) => id,
  );

/** Sends a draft, and looks whether it has arrived all the same when no good response comes. */
const sendOnce =
  (draft: SocialDraft, taggedUserIds: readonly number[]): Thunk<Promise<SocialStatus>> =>
  async (dispatch, getState) => {
    const request = await dispatch(prepare(draft, taggedUserIds));
    const sent = { sentAt: Date.now(), formerIds: idsAround(getState(), draft.statusId) };
    // Before the response: the app may end while it waits.
    dispatch(changeDraft(idOf(draft), sent));

    return doOnce({
      send: async () => {
        const status = readStatus((await dispatch(request)).payload);
        if (!status) throw new Error('The service has not taken what was written.');
        return status;
      },
      findResult: async (failure) =>
        isRefusal(failure) ? undefined : dispatch(findArrived({ ...draft, ...sent })),
    });
  };

/**
 * Posts something as the user who is signed in. It is a draft until it stands there. Rejects when
 * any part of it could not be sent: then it can be tried again, and still stands there only once.
 */
const publish =
  (post: SocialDraft, taggedUserIds: readonly number[]): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { statusText, attachment, statusId } = post;
    const isIt = (draft: SocialDraft) =>
      draft.statusText === statusText && draft.attachment?.uri === attachment?.uri;
    const draft = getDrafts(getState(), statusId).findLast(isIt) ?? { ...post, id: randomId() };
    // Whoever has left its screen and come back may press once more.
    if (draft.isSending) return;

    const id = idOf(draft);
    dispatch(changeDraft(id, { ...draft, isSending: true }));

    try {
      const arrived = await dispatch(findArrived(draft));
      const status = arrived ?? (await dispatch(sendOnce(draft, taggedUserIds)));
      dispatch(clearDraft(id));
      dispatch(statusAdded({ ...status, in_reply_to_status_id: statusId }));
    } catch (failure) {
      dispatch(changeDraft(id, { isSending: false }));
      throw failure;
    }
  };

export const createStatus = (
  statusText: string,
  attachment?: PostAttachment,
  taggedUserIds: readonly number[] = [],
): Thunk<Promise<void>> => publish({ statusText, attachment }, taggedUserIds);

export const createComment = (
  statusId: number,
  statusText: string,
  attachment?: PostAttachment,
  taggedUserIds: readonly number[] = [],
): Thunk<Promise<void>> => publish({ statusText, attachment, statusId }, taggedUserIds);
