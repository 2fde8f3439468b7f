// npm run look -- "/?theme=dark" picture.png --tap Articles --tap "Week 12": builds the app and takes a picture of one place in it.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { launchBrowser, PHONE } from './support/browser.mjs';
import { buildForBrowser } from './support/buildForBrowser.mjs';
import { serve } from './support/serve.mjs';

const { values, positionals: [path = '/', picture = 'look.png'] } = parseArgs({
  allowPositionals: true,
  options: { tap: { type: 'string', multiple: true, default: [] }, width: { type: 'string' }, height: { type: 'string' } },
});
const folder = await mkdtemp(join(tmpdir(), 'nuvelle-'));
await buildForBrowser({ folder });
const server = await serve(folder);
const browser = await launchBrowser();
const viewport = { width: Number(values.width ?? PHONE.viewport.width), height: Number(values.height ?? PHONE.viewport.height) };
const page = await browser.newPage({ ...PHONE, viewport });
page.on('console', (line) => { console.log(`[${line.type()}] ${line.text()} ${line.location().url}`); });
page.on('pageerror', (error) => { console.log(`[exception] ${error.stack}`); });

try {
  await page.goto(server.address + path, { waitUntil: 'networkidle' });
  for (const text of values.tap) {
    await page.getByText(text).or(page.getByLabel(text)).filter({ visible: true }).last().click({ timeout: 5000 });
    await page.waitForTimeout(700);
  }
} finally {
  await page.screenshot({ path: picture });
  await browser.close();
  server.close();
  await rm(folder, { recursive: true });
}
