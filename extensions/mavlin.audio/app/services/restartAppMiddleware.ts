import { priorities, setPriority, type AppMiddleware } from '@mavlin/core';
import { restartApp } from 'mavlin.application';
import { TrackPlayer } from '../player';

/** Stops the sound when the app restarts. */
export const restartAppMiddleware: AppMiddleware = setPriority(
  () => (next) => (action) => {
    if (restartApp.match(action)) void TrackPlayer.reset();
    return next(action);
  },
  priorities.LAST,
);
