/**
 * Returns the name or else the coordinates in a "geo:" URL, and undefined for any other URL. Only
 * Android can open such URLs by itself.
 */
export function placeIn(url: string): string | undefined {
  const [, place, name] = /^geo:([^?]*)(?:\?q=(.*))?$/i.exec(url) ?? [];
  return name ?? place;
}
