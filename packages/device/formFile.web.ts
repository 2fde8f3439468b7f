import { readBlob } from './blobs.web';

/** A file that the page holds as a part of a form that is sent. */
export const formFile = async (uri: string, name: string, type: string): Promise<Blob> =>
  new File([await readBlob(uri)], name, { type });
