import type { Thunk } from '@mavlin/core';
import { create, find, QUIET, type RequestAction } from '@mavlin/vorsa-io';
import { doOnce, getAppId } from 'mavlin.application';
import {
  getLikedState,
  RESOURCE_LIKE_ACTIONS,
  RESOURCE_UNLIKE_ACTIONS,
  RESOURCES_SCHEMA,
} from '../state';
import { mavlinApi } from './mavlinApi';

const requestTo = (resourceId: string, action = '', data?: object) => ({
  schema: RESOURCES_SCHEMA,
  request: {
    endpoint: mavlinApi.buildCloudUrl(
      `/v1/realms/externalReference:${getAppId()}/resources/${encodeURIComponent(resourceId)}${action}`,
    ),
    ...(data && { body: { data } }),
  },
});

// `resourceId` is chosen by the extension that the item belongs to. The responses hold the item's
// `LikedState`.
export const fetchResourceLikedState = (resourceId: string): RequestAction =>
  find(requestTo(resourceId), '', {}, { [QUIET]: true });

/** A tag has the form "name:value". */
export const likeResource = (resourceId: string, tags: readonly string[]): RequestAction =>
  create(
    requestTo(resourceId, '/actions/like', { type: RESOURCE_LIKE_ACTIONS, attributes: { tags } }),
  );

export const unlikeResource = (resourceId: string): RequestAction =>
  create(requestTo(resourceId, '/actions/unlike', { type: RESOURCE_UNLIKE_ACTIONS }));

/** Likes an item, or takes that back. */
export const changeLikedState =
  (resourceId: string, liked: boolean, tags: readonly string[]): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    doOnce<unknown>({
      send: () => dispatch(liked ? likeResource(resourceId, tags) : unlikeResource(resourceId)),
      findResult: async () => {
        await dispatch(fetchResourceLikedState(resourceId));
        return getLikedState(getState(), resourceId)?.liked === liked;
      },
    });
