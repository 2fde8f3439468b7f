import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

/** What Vite lets run in the page before each lazy import. */
const HELPER = '\0vite/preload-helper.js';

const own = join(import.meta.dirname, 'loadingAgain.js');
let isInUse = false;

/**
 * A browser that could not load a script for an import never asks for it again: after a moment
 * without a network the part would be missing until the page is reloaded, which is all that Vite
 * itself can offer. So the scripts are fetched first, and imported from the browser's cache once
 * all are there.
 */
export const lazyParts = {
  name: 'lazy parts',
  apply: 'build',
  enforce: 'pre',
  load: {
    filter: { id: new RegExp(`^${HELPER}$`) },
    handler() {
      isInUse = true;
      return readFile(own, 'utf8');
    },
  },
  buildEnd(error) {
    if (!error && !isInUse) this.error(`Vite no longer has ${HELPER.slice(1)}: see lazyParts.mjs.`);
  },
};
