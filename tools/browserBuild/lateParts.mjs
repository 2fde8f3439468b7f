const HELPER = '\0vite/preload-helper.js';

/** Runs in the page before each late import, with the addresses of the scripts that it needs. */
const code = `
const scripts = new Map([...document.querySelectorAll('script[src], link[rel=modulepreload]')].map(({ src, href }) => [src ?? href, null]));

async function load(address) {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(address + ' could not be loaded.');
  await answer.arrayBuffer();
}

function loadOnce(file) {
  const address = new URL('/' + file, document.baseURI).href;
  if (!scripts.has(address)) scripts.set(address, load(address).catch((error) => {
    scripts.delete(address);
    throw error;
  }));
  return scripts.get(address);
}

export const __vitePreload = async (importPart, files = []) => {
  await Promise.all(files.map(loadOnce));
  return importPart();
};`;

/**
 * A browser that could not load a script for an import never asks for it again: after a moment
 * without a network the part would be missing until the page is loaded anew. So the scripts are
 * fetched first, and imported from the browser's cache once all are there.
 */
export const lateParts = {
  name: 'late parts',
  apply: 'build',
  enforce: 'pre',
  load: { filter: { id: new RegExp(`^${HELPER}$`) }, handler: () => code },
};
