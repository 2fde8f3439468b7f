// Runs in the page before each late import, with the addresses of the scripts that it needs.
const scripts = new Map(
  [...document.querySelectorAll('script[src], link[rel=modulepreload]')].map(({ src, href }) => [
    src ?? href,
    null,
  ]),
);

async function load(address) {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${address} could not be loaded.`);
  await answer.arrayBuffer();
}

function loadOnce(file) {
  const address = new URL(`/${file}`, document.baseURI).href;
  if (!scripts.has(address)) {
    const loading = load(address).catch((error) => {
      scripts.delete(address);
      throw error;
    });
    scripts.set(address, loading);
  }

  return scripts.get(address);
}

// The name under which Vite's own helper is known to the code that it builds.
export async function __vitePreload(importPart, files = []) {
  await Promise.all(files.map(loadOnce));
  return importPart();
}
