import type { Event, EventPayloads } from './types';

type Handler<Name extends Event> = (payload: EventPayloads[Name]) => unknown;

export class PlayerEvents {
  private readonly handlers = new Map<Event, Set<Handler<Event>>>();

  readonly addEventListener = <Name extends Event>(
    event: Name,
    handler: Handler<Name>,
  ): { remove: () => void } => {
    const handlers = this.handlers.get(event) ?? new Set();
    this.handlers.set(event, handlers.add(handler as Handler<Event>));

    return {
      remove: () => {
        handlers.delete(handler as Handler<Event>);
      },
    };
  };

  clear(): void {
    this.handlers.clear();
  }

  /** A handler that fails keeps no other from hearing it. */
  emit<Name extends Event>(event: Name, payload: EventPayloads[Name]): void {
    for (const handler of [...(this.handlers.get(event) ?? [])]) {
      void (async () => handler(payload))().catch((error: unknown) => {
        console.warn(`A listener to ${event} failed.`, error);
      });
    }
  }
}
