import type { Style } from './mergeStyles';
import { variableResolver } from './variables';

const lazySheets = new WeakSet<Style>();

/**
 * A sheet whose parts are worked out when one of their rules is first asked for: the start needs
 * few of them. A part holds the rules whose names begin with its own name and a dot. All of them
 * count with the variables that were installed when the sheet was made.
 */
export function sheetInParts(common: Style, parts: Readonly<Record<string, () => Style>>): Style {
  const variables = variableResolver.getVariables();
  const waiting = new Map(Object.entries(parts));

  function join(sheet: object, name: string): void {
    const makeRules = waiting.get(name);
    waiting.delete(name);
    if (makeRules) Object.assign(sheet, variableResolver.withVariables(variables, makeRules));
  }

  const lazySheet = new Proxy(
    { ...common },
    {
      get(sheet, key) {
        if (typeof key === 'string' && !Object.hasOwn(sheet, key)) {
          join(sheet, key.slice(0, key.lastIndexOf('.')));
        }

        return Reflect.get(sheet, key) as unknown;
      },
      ownKeys(sheet) {
        for (const name of [...waiting.keys()]) join(sheet, name);
        return Reflect.ownKeys(sheet);
      },
    },
  );

  lazySheets.add(lazySheet);

  return lazySheet;
}

/** Whether a sheet has any rules; those of a sheet in parts are not worked out for the answer. */
export const hasRules = (sheet: Style): boolean =>
  lazySheets.has(sheet) || Object.keys(sheet).length > 0;
