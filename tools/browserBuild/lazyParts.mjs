import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

/** Vite's module that runs in the page before each lazy import. */
const HELPER = '\0vite/preload-helper.js';

const replacement = join(import.meta.dirname, 'loadingAgain.js');
let isInUse = false;

/**
 * Makes lazy imports work again after a moment without a network. A browser never requests a script
 * again that it could not import, so that a part would be missing until the page is reloaded. So
 * the scripts are fetched first, and imported from the browser's cache once all are there.
 */
export const lazyParts = {
  name: 'lazy parts',
  apply: 'build',
  enforce: 'pre',
  // Vite leaves out a script that needs no others, such as the texts of a language.
  config: () => ({
    build: {
      modulePreload: {
        resolveDependencies: (script, needed) => (needed.length ? needed : [script]),
      },
    },
  }),
  load: {
    filter: { id: new RegExp(`^${HELPER}$`) },
    handler() {
      isInUse = true;
      return readFile(replacement, 'utf8');
    },
  },
  buildEnd(error) {
    if (!error && !isInUse) this.error(`Vite no longer has ${HELPER.slice(1)}: see lazyParts.mjs.`);
  },
};
