import { isPlain } from './mergeStyles';

/** The named values (colours, fonts, gutters, sizes) from which a style sheet is made. */
export type ThemeVariables = Readonly<Record<string, unknown>>;

let current: ThemeVariables = {};

export const variableResolver = {
  setVariables(variables: ThemeVariables): void {
    current = variables;
  },
  getVariables: (): ThemeVariables => current,
  /** Calls `work` with these variables in place of the current ones, and returns its result. */
  withVariables<T>(variables: ThemeVariables, work: () => T): T {
    const before = current;
    current = variables;
    try {
      return work();
    } finally {
      current = before;
    }
  },
};

const getOwn = (table: unknown, name: string): unknown =>
  isPlain(table) && Object.hasOwn(table, name) ? table[name] : undefined;

const getAtPath = (table: unknown, path: string): unknown => path.split('.').reduce(getOwn, table);

/** The current variable at a dotted path, such as "text.color". */
export const resolveVariable = <T = string>(name: string): T | undefined =>
  getAtPath(current, name) as T | undefined;

export interface ScopedResolver {
  <T = string>(name: string): T | undefined;
  <T = string>(extensionId: string, name: string): T | undefined;
}

/** Reads the variable that a theme sets for one extension alone, else the common one. */
export const createScopedResolver =
  (extensionId: string): ScopedResolver =>
  <T>(first: string, second?: string) => {
    const [scope, name] = second === undefined ? [extensionId, first] : [first, second];
    // An extension's id contains a dot itself, so it can't be part of the path.
    return (getAtPath(current[scope], name) ?? getAtPath(current, name)) as T | undefined;
  };
