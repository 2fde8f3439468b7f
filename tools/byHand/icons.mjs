// node tools/byHand/icons.mjs, after a change of a drawing in the theme's icons/: writes the
// pictures that the app loads, black and transparent so that a theme can tint them, and their
// index.ts.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { launchBrowser } from '../support/browser.mjs';
import { root } from '../support/run.mjs';

const folder = join(root, 'extensions/mavlin.brisane-theme/app/icons');

const names = readdirSync(folder)
  .filter((file) => file.endsWith('.svg'))
  .map((file) => basename(file, '.svg'))
  .sort();

const browser = await launchBrowser();
// 48 points on the sharpest phones.
const page = await browser.newPage({ viewport: { width: 144, height: 144 } });

for (const name of names) {
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block }</style>${readFileSync(join(folder, `${name}.svg`), 'utf8')}`,
  );
  await page.screenshot({ path: join(folder, `${name}.png`), omitBackground: true });
}

await browser.close();

writeFileSync(
  join(folder, 'index.ts'),
  `// Written by tools/byHand/icons.mjs.
${names.map((name) => `export { default as ${name} } from './${name}.png';\n`).join('')}`,
);
