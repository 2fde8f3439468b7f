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
// A service may leave the brackets in the URL of the next page unescaped.
const CHANNEL = /[?&]filter(?:\[|%5B)channels(?:\]|%5D)=(\w+)/i;

const channelIn = (url: string): string | undefined => CHANNEL.exec(url)?.[1];

/**
 * Adds the channel of the user's language to each request for content that has none. Lists already
 * have it, since it is a part of their key.
 */
const addChannelMiddleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const request = isRequestAction(action) ? action[REQUEST] : null;
    const isContentRequest =
      !!request && isServiceUrl(request.endpoint) && CONTENT.test(request.endpoint);
    if (!isContentRequest) return next(action);

    const channel = getActiveChannelId(getState());
    if (channel && !channelIn(request.endpoint)) {
      const separator = request.endpoint.includes('?') ? '&' : '?';
      request.endpoint += `${separator}filter%5Bchannels%5D=${channel}`;
    }

    return next(action);
  };

const actionsOfBatch = (action: unknown): readonly VorsaAction[] | undefined =>
  (action as UnknownAction).type === BATCH
    ? ((action as VorsaAction).payload as readonly VorsaAction[])
    : undefined;

/**
 * After a change of the language, a late response in the previous one must not replace items that
 * are loaded already. The list that it belongs to is reloaded in any case.
 */
const ignorePreviousLanguageMiddleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const actions = actionsOfBatch(action);
    const { endpoint = '' } = actions?.find(({ type }) => type === REFERENCE_FETCHED)?.meta ?? {};
    const channel = channelIn(endpoint);
    const isCurrentLanguage = !channel || channel === String(getActiveChannelId(getState()));
    if (!actions || isCurrentLanguage) return next(action);

    const isLoadedItem = ({ type, payload }: VorsaAction): boolean => {
      if (type !== OBJECT_FETCHED) return false;
      const item = payload as Resource;
      return !!getOne(item.id, getState(), item.type);
    };

    return next({
      ...(action as VorsaAction),
      payload: actions.filter((one) => !isLoadedItem(one)),
    });
  };

export const middleware = [
  setPriority(addChannelMiddleware, before(priorities.NETWORKING)),
  ignorePreviousLanguageMiddleware,
  createLocaleChangedMiddleware((store) => {
    void store.dispatch(invalidateLoadedCollections());
  }),
];
