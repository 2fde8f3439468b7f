import type { Thunk } from './state';

type Step = (triggerId: string) => Thunk<unknown>;
const nothing: Step = () => () => undefined;

/**
 * Journeys are rows of notifications that something sets off. `mavlin.notification-center`
 * schedules them and puts its own steps in here; who sets one off may stand below it.
 */
export const journeys: { triggerOccured: Step; triggerCanceled: Step; cancelPendingJourney: Step } =
  { triggerOccured: nothing, triggerCanceled: nothing, cancelPendingJourney: nothing };
