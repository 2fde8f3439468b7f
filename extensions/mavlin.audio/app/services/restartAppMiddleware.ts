import { priorities, setPriority, type AppMiddleware } from '@mavlin/core';
import { RESTART_APP } from 'mavlin.application';
import { TrackPlayer } from '../player';

/** The sound ends with the app that has started it. */
export const restartAppMiddleware: AppMiddleware = setPriority(
  () => (next) => (action) => {
    if ((action as { type?: unknown }).type === RESTART_APP) void TrackPlayer.reset();
    return next(action);
  },
  priorities.LAST,
);
