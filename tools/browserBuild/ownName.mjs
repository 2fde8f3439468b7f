import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { runnerImport } from 'vite';

const root = join(import.meta.dirname, '../..');
const PALETTES = join(root, 'extensions/mavlin.brisane-theme/app/palettes.ts');
const MANIFEST = 'manifest.json';

/** The app's name and colours, by their placeholders in index.html and the manifest. */
async function readValues() {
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

const fillIn = (text, values, escape) =>
  text.replace(/%([A-Z_]+)%/g, (_match, name) => escape(values[name]));

/** The web manifest, with which the page can be installed on a phone or computer. */
async function makeManifest() {
  const template = await readFile(join(import.meta.dirname, MANIFEST), 'utf8');
  // The placeholders stand within quotes, so the quotes of the JSON text are cut off.
  return fillIn(template, await readValues(), (text) => JSON.stringify(text).slice(1, -1));
}

/** Writes the app's colours, and its name from app.json, into the page and its manifest. */
export const ownName = {
  name: 'own name',
  transformIndexHtml: {
    // Before Vite reads the styles of the page.
    order: 'pre',
    handler: async (html) => fillIn(html, await readValues(), escapeHtml),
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
