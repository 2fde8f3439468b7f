/**
 * The names of an extension: its id alone, or the id, a dot and a name (action types, text keys,
 * screens, styles).
 */
export interface Ext<Id extends string> {
  (): Id;
  <Name extends string>(name: Name): `${Id}.${Name}`;
}

export const createExt = <Id extends string>(id: Id): Ext<Id> =>
  ((name?: string) => (name ? `${id}.${name}` : id)) as Ext<Id>;

/** The extension that a name belongs to: its id is the first two parts. */
export const extensionOf = (name: string): string => name.split('.', 2).join('.');
