import { isRecord } from '@mavlin/vorsa-io';
import type { AppState } from '../state';

type Saved = Readonly<Record<string, unknown>>;
const upgrades = new Map<string, (slice: Saved) => Saved>();

/** For a slice that older versions of the app have saved in another form: `upgrade` gives today's, whichever it gets. */
export const upgradeSaved = <Name extends keyof AppState>(name: Name, upgrade: (slice: Saved) => Saved): void => { upgrades.set(name, upgrade); };

export const upgraded = (name: string, slice: unknown): unknown => (isRecord(slice) ? (upgrades.get(name)?.(slice) ?? slice) : slice);
