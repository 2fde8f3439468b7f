import { priorities, setPriority, type AppMiddleware } from '@mavlin/core';
import { isRequestAction } from '@mavlin/vorsa-io';
import { createAction } from '@reduxjs/toolkit';

export const blockActions = createAction('BLOCK_ACTIONS');
export const allowActions = createAction('ALLOW_ACTIONS');

/**
 * Delays all actions except requests from `blockActions` to `allowActions`. Then they continue in
 * their original order.
 */
export const blockActionsMiddleware: AppMiddleware = setPriority(() => {
  let isBlocked = false;
  let queue: unknown[] = [];

  return (next) => (action) => {
    if (isRequestAction(action)) return next(action);

    if (blockActions.match(action)) {
      isBlocked = true;
      return undefined;
    }

    if (allowActions.match(action)) {
      isBlocked = false;
      const blockedActions = queue;
      queue = [];
      blockedActions.forEach(next);
      return next(action);
    }

    if (!isBlocked) return next(action);
    queue.push(action);

    return undefined;
  };
}, priorities.LAST);
