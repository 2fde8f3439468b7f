import { readBlob } from './blobs.web';

/** A file of the page, to be sent in a `FormData`. */
export const formFile = async (uri: string, name: string, type: string): Promise<Blob> =>
  new File([await readBlob(uri)], name, { type });
