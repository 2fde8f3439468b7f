import { priorities, setPriority, type AppMiddleware } from '@mavlin/core';
import { isRequestAction } from '@mavlin/vorsa-io';

export const BLOCK_ACTIONS = 'BLOCK_ACTIONS';
export const ALLOW_ACTIONS = 'ALLOW_ACTIONS';

/**
 * Between the two actions it holds back everything but requests, and then lets it go in its order.
 */
export const blockActionsMiddleware: AppMiddleware = setPriority(() => {
  let isBlocked = false;
  let held: unknown[] = [];

  return (next) => (action) => {
    if (isRequestAction(action)) return next(action);
    const { type } = action as { type: string };
    if (type === BLOCK_ACTIONS) {
      isBlocked = true;
      return undefined;
    }

    if (type === ALLOW_ACTIONS) {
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
