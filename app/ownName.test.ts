import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { palettes } from 'mavlin.brisane-theme';
import { expo } from '../app.json';

const ROOT = join(__dirname, '..');
const FOLDERS = ['app', 'extensions', 'packages', 'public'];

/** Source files, without tests. */
const isPartOfApp = (file: string) =>
  /\.(tsx?|html|js)$/.test(file) && !/\.test\.|testing/.test(file);

test('the name of the app stands in app.json alone, where an owner changes it', () => {
  const files = FOLDERS.flatMap((folder) =>
    readdirSync(join(ROOT, folder), { recursive: true, encoding: 'utf8' })
      .filter(isPartOfApp)
      .map((file) => join(folder, file)),
  );

  const naming = [...files, 'index.html'].filter((file) =>
    readFileSync(join(ROOT, file), 'utf8').includes('Nuvelle'),
  );

  expect(naming).toEqual([]);
});

const { accent } = palettes.Brisane;
const colours = new Set(JSON.stringify(expo).match(/#[\da-f]{6}\b/gi));

// Not a failure: an owner may want another colour at the start.
for (const colour of colours) {
  if (colour === accent) continue;
  test.todo(`app.json: phones start in ${colour}, the app's accent is ${accent}`);
}
