import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { runnerImport } from 'vite';

const root = join(import.meta.dirname, '../..');
const PALETTES = join(root, 'extensions/mavlin.brisane-theme/app/palettes.ts');
const MANIFEST = 'manifest.json';

/** What the app is called, and the colours in which it starts by day and by night. */
async function readOwn() {
  const { expo } = JSON.parse(await readFile(join(root, 'app.json'), 'utf8'));
  const { palettes } = (await runnerImport(PALETTES)).module;
  const { Brisane: day, BrisaneNoir: night } = palettes;

  return {
    NAME: expo.name,
    DESCRIPTION: expo.description,
    ACCENT: day.accent,
    PAPER: day.paper,
    BACKGROUND: day.background,
    NIGHT_ACCENT: night.accent,
    NIGHT_PAPER: night.paper,
    NIGHT_BACKGROUND: night.background,
  };
}

const escapeHtml = (text) =>
  text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

const fillIn = (text, own, escape) =>
  text.replace(/%([A-Z_]+)%/g, (_whole, what) => escape(own[what]));

/** The manifest of the page that is installed on a phone or computer. */
async function makeManifest() {
  const template = await readFile(join(import.meta.dirname, MANIFEST), 'utf8');
  // A text within quotes, without the quotes.
  return fillIn(template, await readOwn(), (text) => JSON.stringify(text).slice(1, -1));
}

/** The page bears the app's colours, and the name in app.json, as the phone's app does. */
export const ownName = {
  name: 'own name',
  transformIndexHtml: {
    // Before anybody reads the page's styles.
    order: 'pre',
    handler: async (html) => fillIn(html, await readOwn(), escapeHtml),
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
