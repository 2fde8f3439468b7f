/** What the page itself has given an address. */
const blobs = new Map<string, Blob>();

export function createBlobUrl(blob: Blob): string {
  const address = URL.createObjectURL(blob);
  blobs.set(address, blob);

  return address;
}

/** The browser would copy the whole of it, and gives up with a long video. */
export const readBlob = async (address: string): Promise<Blob> =>
  blobs.get(address) ?? (await fetch(address)).blob();
