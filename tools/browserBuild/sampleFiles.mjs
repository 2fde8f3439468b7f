import { createReadStream, statSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';

/** Files that the sample services load from the page's server: the path, and the file or folder. */
const FILES = {
  '/mockServiceWorker.js': createRequire(import.meta.url).resolve('msw/mockServiceWorker.js'),
  '/sample/pictures': 'sample/content/pictures',
  '/sample/files': 'sample/content/files',
};

/** Serves the files of the sample, and adds them to a build with sample content. */
export const sampleFiles = {
  name: 'sample files',
  configureServer({ middlewares }) {
    middlewares.use((request, response, next) => {
      // Not decoded: an encoded slash could lead out of the folder.
      const path = new URL(request.url, 'http://localhost').pathname;
      const [prefix, source] =
        Object.entries(FILES).find(([start]) => path.startsWith(start)) ?? [];
      const file = source && join(source, path.slice(prefix.length));
      if (!file || !statSync(file, { throwIfNoEntry: false })?.isFile()) return next();
      if (path.endsWith('.js')) response.setHeader('Content-Type', 'text/javascript');

      return createReadStream(file).pipe(response);
    });
  },
  async writeBundle({ dir }) {
    for (const [path, source] of Object.entries(FILES)) {
      await cp(source, join(dir, path), { recursive: true });
    }
  },
};
