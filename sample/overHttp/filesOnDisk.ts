import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { readFilesBy } from '../ownFile';

const TYPES: Readonly<Record<string, string>> = {
  '.mp3': 'audio/mpeg',
  '.pdf': 'application/pdf',
  '.mp4': 'video/mp4',
  '.webp': 'image/webp',
};

/** The path comes from a request, so nothing but a plain one may lead to a file. */
const PLAIN = /^(?:pictures|files)\/\w[\w.-]*$/;

/** From now on the pictures and files of the sample content are read from that folder. */
export function findFilesIn(folder: string): void {
  readFilesBy(async (path) => {
    const type = TYPES[extname(path)];
    const isOwn = type !== undefined && PLAIN.test(path);
    const bytes = isOwn && (await readFile(join(folder, path)).catch(() => undefined));

    if (!bytes) return new Response(null, { status: 404 });
    return new Response(new Uint8Array(bytes), { headers: { 'Content-Type': type } });
  });
}
