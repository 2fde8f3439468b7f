// Runs in the page before each lazy import, with the names of the scripts that it needs.
const scripts = new Map(
  [...document.querySelectorAll('script[src], link[rel=modulepreload]')].map(({ src, href }) => [
    src ?? href,
    null,
  ]),
);

/**
 * Some file stores respond with 403 where there is no file, and some servers with the app's page.
 */
const isGone = ({ ok, status, headers }) =>
  ok ? !!headers.get('content-type')?.startsWith('text/html') : [403, 404, 410].includes(status);

/** The import that follows runs a script, but nobody else applies its styles. */
const applyStyles = (url) =>
  new Promise((resolve, reject) => {
    const link = document.createElement('link');
    link.rel = 'stylesheet';
    link.href = url;
    link.onload = resolve;
    link.onerror = () => {
      link.remove();
      reject(new Error(`${url} could not be applied.`));
    };
    document.head.append(link);
  });

async function load(url) {
  const response = await fetch(url);
  if (isGone(response)) {
    // A newer release has replaced it: packages/device/newRelease.web.ts knows the name.
    throw Object.assign(new Error(`${url} is gone.`), { name: 'FileGone' });
  }

  if (!response.ok) throw new Error(`${url} could not be loaded.`);
  await response.arrayBuffer();
  if (url.endsWith('.css')) await applyStyles(url);
}

function loadOnce(file) {
  const url = new URL(`/${file}`, document.baseURI).href;
  if (!scripts.has(url)) {
    const loading = load(url).catch((error) => {
      scripts.delete(url);
      throw error;
    });
    scripts.set(url, loading);
  }

  return scripts.get(url);
}

// The code that Vite builds imports its helper by this name.
export async function __vitePreload(importPart, files = []) {
  await Promise.all(files.map(loadOnce));
  return importPart();
}
