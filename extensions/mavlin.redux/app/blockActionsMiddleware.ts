import { priorities, setPriority, type AppMiddleware } from '@mavlin/core';
import { isRequestAction } from '@mavlin/vorsa-io';
import { createAction } from '@reduxjs/toolkit';

export const blockActions = createAction('BLOCK_ACTIONS');
export const allowActions = createAction('ALLOW_ACTIONS');

/**
 * Between the two actions it holds back everything but requests, and then lets it go in its order.
 */
export const blockActionsMiddleware: AppMiddleware = setPriority(() => {
  let isBlocked = false;
  let held: unknown[] = [];

  return (next) => (action) => {
    if (isRequestAction(action)) return next(action);
    if (blockActions.match(action)) {
      isBlocked = true;
      return undefined;
    }

    if (allowActions.match(action)) {
      isBlocked = false;
      const waiting = held;
      held = [];
      waiting.forEach(next);
      return next(action);
    }

    if (!isBlocked) return next(action);
    held.push(action);

    return undefined;
  };
}, priorities.LAST);
