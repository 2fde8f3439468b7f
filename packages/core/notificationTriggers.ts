import type { Thunk } from './state';

type Operation = (triggerId: string) => Thunk<unknown>;

interface Operations {
  /** Schedules the notifications of a trigger. */
  triggerOccured: Operation;
  /** Cancels those notifications of the trigger that are still to come. */
  triggerCanceled: Operation;
  /** Does the same, unless one of them was shown already. */
  cancelPendingJourney: Operation;
}

const doNothing: Operation = () => () => undefined;

let operations: Operations = {
  triggerOccured: doNothing,
  triggerCanceled: doNothing,
  cancelPendingJourney: doNothing,
};

/**
 * Events that cause a series of notifications, such as leaving the app without an account.
 * `mavlin.notification-center` registers the implementation. It is reached through here, so that
 * extensions on which it depends can report events, too.
 */
export const notificationTriggers: Operations & { register: (given: Operations) => void } = {
  register(given) {
    operations = given;
  },
  triggerOccured: (triggerId) => operations.triggerOccured(triggerId),
  triggerCanceled: (triggerId) => operations.triggerCanceled(triggerId),
  cancelPendingJourney: (triggerId) => operations.cancelPendingJourney(triggerId),
};
