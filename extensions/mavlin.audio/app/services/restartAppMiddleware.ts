import { priorities, setPriority, type AppMiddleware } from '@mavlin/core';
import { restartApp } from 'mavlin.application';
import { TrackPlayer } from '../player';

/** The sound ends with the app that has started it. */
export const restartAppMiddleware: AppMiddleware = setPriority(
  () => (next) => (action) => {
    if (restartApp.match(action)) void TrackPlayer.reset();
    return next(action);
  },
  priorities.LAST,
);
