import { createReadStream, statSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';

/** What the sample services need from the page's own server: address, and file or folder. */
const FILES = {
  '/mockServiceWorker.js': createRequire(import.meta.url).resolve('msw/mockServiceWorker.js'),
  '/sample/pictures': 'sample/content/pictures',
  '/sample/files': 'sample/content/files',
};

/** A release has none of it. */
export const sampleFiles = {
  name: 'sample files',
  configureServer({ middlewares }) {
    middlewares.use((request, response, next) => {
      // Not decoded: a slash in disguise would lead out of the folder.
      const path = new URL(request.url, 'http://localhost').pathname;
      const [address, place] =
        Object.entries(FILES).find(([start]) => path.startsWith(start)) ?? [];
      const file = place && join(place, path.slice(address.length));
      if (!file || !statSync(file, { throwIfNoEntry: false })?.isFile()) return next();
      if (path.endsWith('.js')) response.setHeader('Content-Type', 'text/javascript');

      return createReadStream(file).pipe(response);
    });
  },
  async writeBundle({ dir }) {
    for (const [address, place] of Object.entries(FILES)) {
      await cp(place, join(dir, address), { recursive: true });
    }
  },
};
