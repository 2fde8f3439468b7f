// Runs in the page before each late import, with the addresses of the scripts that it needs.
const scripts = new Map(
  [...document.querySelectorAll('script[src], link[rel=modulepreload]')].map(({ src, href }) => [
    src ?? href,
    null,
  ]),
);

/** Some stores say 403 of what they don't have, and some servers send the app's page in its place. */
const isGone = ({ ok, status, headers }) =>
  ok ? !!headers.get('content-type')?.startsWith('text/html') : [403, 404, 410].includes(status);

/** The import that follows runs a script, but nobody else applies its styles. */
const applyStyles = (address) =>
  new Promise((resolve, reject) => {
    const link = document.createElement('link');
    link.rel = 'stylesheet';
    link.href = address;
    link.onload = resolve;
    link.onerror = () => {
      link.remove();
      reject(new Error(`${address} could not be applied.`));
    };
    document.head.append(link);
  });

async function load(address) {
  const answer = await fetch(address);
  if (isGone(answer)) {
    // A newer release has replaced it: packages/device/newRelease.web.ts knows the name.
    throw Object.assign(new Error(`${address} is gone.`), { name: 'FileGone' });
  }

  if (!answer.ok) throw new Error(`${address} could not be loaded.`);
  await answer.arrayBuffer();
  if (address.endsWith('.css')) await applyStyles(address);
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
