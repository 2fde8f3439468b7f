/**
 * What a "geo:" address looks for: its name, or else where it is. Only Android knows such addresses.
 */
export function placeIn(address: string): string | undefined {
  const [, place, name] = /^geo:([^?]*)(?:\?q=(.*))?$/i.exec(address) ?? [];
  return name ?? place;
}
