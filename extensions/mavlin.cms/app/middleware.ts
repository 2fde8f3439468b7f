import {
  before,
  priorities,
  setPriority,
  type AppMiddleware,
  type UnknownAction,
} from '@mavlin/core';
import {
  BATCH,
  getOne,
  isRequestAction,
  OBJECT_FETCHED,
  REFERENCE_FETCHED,
  REQUEST,
  type Resource,
  type VorsaAction,
} from '@mavlin/vorsa-io';
import { isServiceUrl } from 'mavlin.application';
import { createLocaleChangedMiddleware, getActiveChannelId } from 'mavlin.i18n';
import { invalidateLoadedCollections } from './services/invalidateLoadedCollections';

const CONTENT = /\/v1\/apps\/[^/]+\/resources\//;
// A service may write the brackets of the next page's address as they are.
const CHANNEL = /[?&]filter(?:\[|%5B)channels(?:\]|%5D)=(\w+)/i;

const channelIn = (address: string): string | undefined => CHANNEL.exec(address)?.[1];

/**
 * Whoever asks for content gets it in her language: by its id, in a search or for a place as well.
 * A list names the channel by itself, since it is kept under it.
 */
const nameChannelMiddleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const request = isRequestAction(action) ? action[REQUEST] : null;
    if (!request || !isServiceUrl(request.endpoint) || !CONTENT.test(request.endpoint)) {
      return next(action);
    }

    const channel = getActiveChannelId(getState());
    if (channel && !channelIn(request.endpoint)) {
      const separator = request.endpoint.includes('?') ? '&' : '?';
      request.endpoint += `${separator}filter%5Bchannels%5D=${channel}`;
    }

    return next(action);
  };

const partsOf = (action: unknown): readonly VorsaAction[] | undefined =>
  (action as UnknownAction).type === BATCH
    ? ((action as VorsaAction).payload as readonly VorsaAction[])
    : undefined;

/**
 * What was asked for in the language of before may come after the same in the new one. It doesn't
 * take its place; the list that it belongs to is reloaded in any case.
 */
const keepLanguageMiddleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const parts = partsOf(action);
    const { endpoint = '' } = parts?.find(({ type }) => type === REFERENCE_FETCHED)?.meta ?? {};
    const channel = channelIn(endpoint);
    if (!parts || !channel || channel === String(getActiveChannelId(getState()))) {
      return next(action);
    }

    const isHeld = ({ type, payload }: VorsaAction): boolean => {
      if (type !== OBJECT_FETCHED) return false;
      const item = payload as Resource;
      return !!getOne(item.id, getState(), item.type);
    };

    return next({ ...(action as VorsaAction), payload: parts.filter((part) => !isHeld(part)) });
  };

export const middleware = [
  setPriority(nameChannelMiddleware, before(priorities.NETWORKING)),
  keepLanguageMiddleware,
  createLocaleChangedMiddleware((store) => {
    void store.dispatch(invalidateLoadedCollections());
  }),
];
