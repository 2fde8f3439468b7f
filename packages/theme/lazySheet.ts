import type { Rules } from './mergeStyles';
import { variableResolver } from './variables';

const lazySheets = new WeakSet<Rules>();

/**
 * A sheet that works out the rules of an extension when one of them is first asked for: the start
 * needs few of them. All count with the variables that were installed when the sheet was made.
 */
export function createLazySheet(
  common: Rules,
  rulesByExtension: Readonly<Record<string, () => Rules>>,
): Rules {
  const variables = variableResolver.getVariables();
  const waiting = new Map(Object.entries(rulesByExtension));

  function addRules(sheet: object, extensionId: string): void {
    const makeRules = waiting.get(extensionId);
    waiting.delete(extensionId);
    if (makeRules) Object.assign(sheet, variableResolver.withVariables(variables, makeRules));
  }

  const lazySheet = new Proxy(
    { ...common },
    {
      get(sheet, key) {
        if (typeof key === 'string' && !Object.hasOwn(sheet, key)) {
          addRules(sheet, key.slice(0, key.lastIndexOf('.')));
        }

        return Reflect.get(sheet, key) as unknown;
      },

      ownKeys(sheet) {
        for (const extensionId of [...waiting.keys()]) addRules(sheet, extensionId);
        return Reflect.ownKeys(sheet);
      },
    },
  );

  lazySheets.add(lazySheet);

  return lazySheet;
}

/** Whether a sheet has any rules. Those of a lazy one are not worked out for the answer. */
export const hasRules = (sheet: Rules): boolean =>
  lazySheets.has(sheet) || Object.keys(sheet).length > 0;
