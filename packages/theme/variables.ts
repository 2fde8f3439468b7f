import { isPlain } from './mergeStyles';

/** The named values (colours, fonts, gutters, sizes) from which a style sheet is worked out. */
export type ThemeVariables = Readonly<Record<string, unknown>>;

let installed: ThemeVariables = {};

export const variableResolver = {
  setVariables(variables: ThemeVariables): void {
    installed = variables;
  },
  getVariables: (): ThemeVariables => installed,
  /** What `work` gives while these variables are installed. */
  withVariables<T>(variables: ThemeVariables, work: () => T): T {
    const before = installed;
    installed = variables;
    try {
      return work();
    } finally {
      installed = before;
    }
  },
};

const readOne = (table: unknown, name: string): unknown =>
  isPlain(table) && Object.hasOwn(table, name) ? table[name] : undefined;

const read = (table: unknown, path: string): unknown => path.split('.').reduce(readOne, table);

/** The value at a dotted name of the installed variables. */
export const resolveVariable = <T = string>(name: string): T | undefined =>
  read(installed, name) as T | undefined;

export interface ScopedResolver {
  <T = string>(name: string): T | undefined;
  <T = string>(extensionId: string, name: string): T | undefined;
}

/** Reads what a theme sets for one extension alone, else the common value. */
export const createScopedResolver =
  (extensionId: string): ScopedResolver =>
  <T>(first: string, second?: string) => {
    const [scope, name] = second === undefined ? [extensionId, first] : [first, second];
    // An extension's id holds a dot of its own, so it is no path.
    return (read(installed[scope], name) ?? read(installed, name)) as T | undefined;
  };
