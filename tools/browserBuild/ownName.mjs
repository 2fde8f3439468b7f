import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

const root = join(import.meta.dirname, '../..');
const MANIFEST = 'manifest.json';

/** What the phones' projects are given as the app's name, description and colour. */
async function readOwn() {
  const { expo } = JSON.parse(await readFile(join(root, 'app.json'), 'utf8'));
  return { NAME: expo.name, DESCRIPTION: expo.description, COLOR: expo.primaryColor };
}

const escapeHtml = (text) =>
  text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

const fillIn = (text, own, escape) =>
  text.replace(/%(NAME|DESCRIPTION|COLOR)%/g, (_whole, what) => escape(own[what]));

/** The manifest of the page that is installed on a phone or computer. */
async function makeManifest() {
  const template = await readFile(join(import.meta.dirname, MANIFEST), 'utf8');
  // A text within quotes, without the quotes.
  return fillIn(template, await readOwn(), (text) => JSON.stringify(text).slice(1, -1));
}

/** The page bears the name that stands in app.json, as the phone's app does. */
export const ownName = {
  name: 'own name',
  async transformIndexHtml(html) {
    return fillIn(html, await readOwn(), escapeHtml);
  },
  configureServer({ middlewares }) {
    middlewares.use(`/${MANIFEST}`, async (_request, response) => {
      response.setHeader('Content-Type', 'application/manifest+json');
      response.end(await makeManifest());
    });
  },
  async generateBundle() {
    this.emitFile({ type: 'asset', fileName: MANIFEST, source: await makeManifest() });
  },
};
