import { extractNamedExports, type App } from '@mavlin/core';

/**
 * Functions that dispatch an action, by `<extension id>.<action name>`. A shortcut with one of
 * these keys as its `action` calls it.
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
