import { services, type Service } from './hosts';

/**
 * How a service behaves: `late` responds after three seconds, `refusing` can't be reached, `losing`
 * does what a request says, but its response gets lost (reading works), `empty` has no items in its
 * lists.
 */
export const behaviours = ['normal', 'late', 'failing', 'refusing', 'losing', 'empty'] as const;
export type Behaviour = (typeof behaviours)[number];

type Switches = Partial<Record<Service, Behaviour>>;

const KEY = 'sample.switches';
const storage = globalThis.localStorage as Storage | undefined;
let switches: Switches = JSON.parse(storage?.getItem(KEY) ?? '{}') as Switches;

export const behaviourOf = (service: Service): Behaviour => switches[service] ?? 'normal';

/** Without its configuration the app does not start: that service has to be named. */
const allButConfiguration = services.filter((service) => service !== 'apps');

/** Stays until it is changed, also over a reload. */
export function behave(behaviour: Behaviour, ...which: Service[]): void {
  if (!behaviours.includes(behaviour)) {
    throw new Error(`"${behaviour}" is none of ${behaviours.join(', ')}.`);
  }

  const unknown = which.find((service) => !services.includes(service));
  if (unknown) throw new Error(`"${unknown}" is none of ${services.join(', ')}.`);

  const all = behaviour === 'normal' ? services : allButConfiguration;
  const chosen = which.length ? which : all;
  switches = {
    ...switches,
    ...Object.fromEntries(chosen.map((service) => [service, behaviour])),
  };
  storage?.setItem(KEY, JSON.stringify(switches));
}

/** Reads `late` (all services but the configuration, `apps`) or `cms:failing,auth:late`. */
export function behaveAs(text: string): void {
  for (const one of text.split(',')) {
    const [behaviour, service] = one.split(':').reverse();
    behave(behaviour as Behaviour, ...(service ? [service as Service] : []));
  }
}
