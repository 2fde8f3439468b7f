import type { AppMiddleware, UnknownAction } from '@mavlin/core';
import { getAllShortcuts, hideShortcuts, SHOW_ALL_SHORTCUTS } from 'mavlin.application';
import { ext } from '../ext';
import { getLoyaltySettings } from '../state';

const OWN = `${ext()}.`;

/** Where the app has no programme, nothing leads to the screens that could only say so. For each new user all ways are shown first. */
export const hideWithoutProgram: AppMiddleware = ({ dispatch, getState }) => (next) => (action) => {
  const result = next(action);
  if ((action as UnknownAction).type !== SHOW_ALL_SHORTCUTS || getLoyaltySettings(getState()).program?.id) return result;
  const own = getAllShortcuts(getState()).filter(({ canonicalName }) => canonicalName.startsWith(OWN));
  if (own.length) dispatch(hideShortcuts(own.map(({ id }) => id)));
  return result;
};
