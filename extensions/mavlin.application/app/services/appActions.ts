import { extractNamedExports, type App } from '@mavlin/core';

/**
 * `<extension id>.<action name>` -> a function that dispatches that action. Shortcuts name its
 * keys.
 */
export const appActions: Record<string, (argument?: unknown) => unknown> = {};

export function extractAppActions(app: App, target: typeof appActions): void {
  const { dispatch } = app.getStore();
  for (const [id, actions] of Object.entries(extractNamedExports(app.getExtensions(), 'actions'))) {
    for (const [name, create] of Object.entries(actions)) {
      target[`${id}.${name}`] = (argument) =>
        dispatch((create as (argument: unknown) => { type: string })(argument));
    }
  }
}
