import type { Thunk } from './state';

type Operation = (triggerId: string) => Thunk<unknown>;

interface Operations {
  /** Something has happened for which notifications may be planned. */
  triggerOccured: Operation;
  /** Calls off all that it has set off and is still to come. */
  triggerCanceled: Operation;
  /** The same, unless something of it has been shown. */
  cancelPendingJourney: Operation;
}

const nothing: Operation = () => () => undefined;

let operations: Operations = {
  triggerOccured: nothing,
  triggerCanceled: nothing,
  cancelPendingJourney: nothing,
};

/**
 * Events that set off a row of notifications, such as leaving without an account.
 * `mavlin.notification-center` plans these notifications and registers how. Who tells of the event
 * may stand below it.
 */
export const notificationTriggers: Operations & { register: (given: Operations) => void } = {
  register(given) {
    operations = given;
  },
  triggerOccured: (triggerId) => operations.triggerOccured(triggerId),
  triggerCanceled: (triggerId) => operations.triggerCanceled(triggerId),
  cancelPendingJourney: (triggerId) => operations.cancelPendingJourney(triggerId),
};
