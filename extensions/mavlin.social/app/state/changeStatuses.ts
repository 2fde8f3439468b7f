import type { SocialStatus, SocialUser, Statuses } from './types';

const change = (
  list: Statuses,
  statusId: number,
  how: (status: SocialStatus) => SocialStatus,
): Statuses => list.map((status) => (status.id === statusId ? how(status) : status));

export const removeStatus = (list: Statuses, statusId: number): Statuses =>
  list.filter(({ id }) => id !== statusId);

/** Returns the same list if it doesn't contain the status. */
export const replaceStatus = (list: Statuses, status: SocialStatus): Statuses =>
  list.some(({ id }) => id === status.id) ? change(list, status.id, () => status) : list;

/**
 * Adds a new status, which has no likes or comments yet. Replaces it if the list was reloaded
 * meanwhile and already contains it.
 */
export function appendStatus(list: Statuses, status: SocialStatus, first: boolean): Statuses {
  const fresh = { ...status, mavlin_reply_count: 0, mavlin_favorited_by: { count: 0, users: [] } };
  const others = removeStatus(list, status.id);
  return first ? [fresh, ...others] : [...others, fresh];
}

const addComments = (list: Statuses, statusId: number, count: number) =>
  change(list, statusId, (status) => ({
    ...status,
    mavlin_reply_count: Math.max(0, status.mavlin_reply_count + count),
  }));

export const increaseNumberOfComments = (list: Statuses, statusId: number): Statuses =>
  addComments(list, statusId, 1);

export const decreaseNumberOfComments = (list: Statuses, statusId: number): Statuses =>
  addComments(list, statusId, -1);

/** Counts a like only once, even if the action is dispatched twice. */
export const updateStatusesAfterLike = (
  list: Statuses,
  statusId: number,
  user: SocialUser,
  liked: boolean,
): Statuses =>
  change(list, statusId, (status) => {
    const { count, users } = status.mavlin_favorited_by;
    return status.liked
      ? status
      : { ...status, liked, mavlin_favorited_by: { count: count + 1, users: [user, ...users] } };
  });

export const updateStatusesAfterUnlike = (
  list: Statuses,
  statusId: number,
  userId: number,
  liked: boolean,
): Statuses =>
  change(list, statusId, (status) => {
    const { count, users } = status.mavlin_favorited_by;
    return status.liked
      ? {
          ...status,
          liked,
          mavlin_favorited_by: {
            count: Math.max(0, count - 1),
            users: users.filter(({ id }) => id !== userId),
          },
        }
      : status;
  });
