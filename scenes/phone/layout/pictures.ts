import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { imageSize } from 'image-size';
import type { Device } from '../device';
import type { Host } from '../host';

/** The folders with pictures that are built into the app. */
const FOLDERS = ['extensions', 'node_modules/@react-navigation'];

/** The name that Android gives to a picture in the app, such as "extensions_mavlin_news_icon". */
const drawableNameOf = (path: string) =>
  path
    .replace(/\.\w+$/, '')
    .toLowerCase()
    .replace(/[/\\]/g, '_')
    .replace(/\W/g, '');

const drawables = new Map(
  FOLDERS.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((path) => path.endsWith('.png'))
      .map((path) => join(folder, path))
      .map((path) => [drawableNameOf(path), path]),
  ),
);

/** The pictures of the app and of the services. */
export class Pictures {
  /** The loaded pictures by their URIs. */
  readonly known = new Map<string, Uint8Array>();

  constructor(
    private readonly device: Device,
    private readonly fetch: Host['fetch'],
  ) {}

  async load(uri: string): Promise<{ width: number; height: number }> {
    const bytes = this.known.get(uri) ?? (await this.read(uri));
    this.known.set(uri, bytes);
    const { width, height } = imageSize(bytes);
    return { width, height };
  }

  private async read(uri: string): Promise<Uint8Array> {
    const file = this.device.files.get(uri);
    if (file) return file;
    if (uri.startsWith('data:')) return Buffer.from(uri.slice(uri.indexOf(',') + 1), 'base64');

    if (/^https?:/.test(uri)) {
      const response = await this.fetch({ url: uri, method: 'GET', headers: [], body: null });
      if (response.status !== 200) throw new Error(`${uri} has the status ${response.status}.`);
      return response.bytes;
    }

    // On iOS "file:///app/assets/extensions/…"
    const path = drawables.get(uri) ?? uri.replace(/.*?\/assets\//, '');
    return readFile(path);
  }
}
