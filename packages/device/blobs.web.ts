/** The files for which the page has created a URL. */
const blobs = new Map<string, Blob>();

export function createBlobUrl(blob: Blob): string {
  const url = URL.createObjectURL(blob);
  blobs.set(url, blob);

  return url;
}

/** Returns the file behind a URL. `fetch` would copy all of it, and fails with a long video. */
export const readBlob = async (url: string): Promise<Blob> =>
  blobs.get(url) ?? (await fetch(url)).blob();
