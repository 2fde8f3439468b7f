import type { EventName, EventPayloads } from './types';

type Handler<Name extends EventName> = (payload: EventPayloads[Name]) => unknown;

export class PlayerEvents {
  private readonly handlers = new Map<EventName, Set<Handler<EventName>>>();

  readonly addEventListener = <Name extends EventName>(
    event: Name,
    handler: Handler<Name>,
  ): { remove: () => void } => {
    const handlers = this.handlers.get(event) ?? new Set();
    this.handlers.set(event, handlers.add(handler as Handler<EventName>));

    return {
      remove: () => {
        handlers.delete(handler as Handler<EventName>);
      },
    };
  };

  clear(): void {
    this.handlers.clear();
  }

  /** Calls every handler, even if one of them fails. */
  emit<Name extends EventName>(event: Name, payload: EventPayloads[Name]): void {
    for (const handler of [...(this.handlers.get(event) ?? [])]) {
      void (async () => handler(payload))().catch((error: unknown) => {
        console.warn(`A listener to ${event} failed.`, error);
      });
    }
  }
}
