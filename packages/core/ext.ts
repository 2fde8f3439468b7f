/**
 * Prefixes a name with the id of the extension, as in `mavlin.people.ListScreen`. Action types,
 * text keys, screens and styles are named so. Without a name it returns the id alone.
 */
export interface Ext<Id extends string> {
  (): Id;
  <Name extends string>(name: Name): `${Id}.${Name}`;
}

export const createExt = <Id extends string>(id: Id): Ext<Id> =>
  ((name?: string) => (name ? `${id}.${name}` : id)) as Ext<Id>;

/** The id of the extension that a name belongs to, which is its first two parts. */
export const extensionOf = (name: string): string => name.split('.', 2).join('.');
