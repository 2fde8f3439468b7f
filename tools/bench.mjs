// npm run bench [-- <name>] [-- --json]: what the app costs, each figure beside its rival's.
// bench/<name>.ts runs in Node, bench/<name>.page.ts(x) in a page of the browser, whose host also
// serves the app.
import { fork } from 'node:child_process';
import { mkdir, readdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { PHONE } from './support/browser.mjs';
import { buildForBrowser } from './support/buildForBrowser.mjs';
import { compile } from './support/compile.mjs';
import { heapWithoutCode } from './support/heapWithoutCode.mjs';
import { root } from './support/run.mjs';
import { withBrowser, withFolder } from './support/withApp.mjs';

const {
  values: { json },
  positionals: [only],
} = parseArgs({ allowPositionals: true, options: { json: { type: 'boolean' } } });

const files = (await readdir(join(root, 'bench'))).filter(
  (file) => /\.tsx?$/.test(file) && file !== 'result.ts' && (!only || file.split('.')[0] === only),
);

if (!files.length) throw new Error(`There is no bench/${only}.ts`);
const isPage = (file) => file.includes('.page.');
/** So that no benchmark pays for what the one before it has left behind. */
const WITH_COLLECTION = ['--js-flags=--expose-gc'];

async function inNode(file, folder) {
  const compiled = join(folder, `${file}.mjs`);
  await compile(
    `import bench from './bench/${file}'; bench().then((results) => process.send(results));`,
    compiled,
    'node',
  );
  const child = fork(compiled, { execArgv: ['--expose-gc'] });

  return new Promise((resolve, reject) => {
    child.on('message', resolve).on('exit', (code) => {
      reject(new Error(`${file} ended with ${code} and no result.`));
    });
  });
}

async function inPage(file, folder, { address, browser }) {
  await compile(
    `import bench from './bench/${file}'; window.results = bench();`,
    join(folder, `bench/${file}.js`),
    'browser',
  );
  await writeFile(
    join(folder, `bench/${file}.html`),
    `<!doctype html><body><script src="${file}.js"></script>`,
  );
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await page.exposeFunction('heapWithoutCode', () => heapWithoutCode(session));
  await page.exposeFunction('slowDown', (rate) =>
    session.send('Emulation.setCPUThrottlingRate', { rate }),
  );
  await page.goto(`${address}/bench/${file}.html`);
  const results = await page.evaluate(() => window.results);
  await context.close();

  return results;
}

function tell({ name, ours, rival, ratio, limit, unit }) {
  const figure = (value) => `${value.toPrecision(3)} ${unit}`;
  console.log(
    `${ratio <= limit ? '✓' : '✗'} ${name}: ${figure(ours)} against ${figure(rival)}, ${ratio.toFixed(2)} times (at most ${limit})`,
  );
}

const results = [];

/** One after another: they would measure each other. */
async function runAll(chosen, bench) {
  for (const file of chosen) {
    const found = await bench(file);
    if (!json) found.forEach(tell);
    results.push(...found);
  }
}

await withFolder(async (folder) => {
  await runAll(
    files.filter((file) => !isPage(file)),
    (file) => inNode(file, folder),
  );
  const pages = files.filter(isPage);
  if (!pages.length) return;
  await buildForBrowser({ folder });
  await mkdir(join(folder, 'bench'));
  await withBrowser(folder, (at) => runAll(pages, (file) => inPage(file, folder, at)), {
    args: WITH_COLLECTION,
  });
});

if (json) console.log(JSON.stringify(results, null, 2));
process.exitCode = results.every(({ ratio, limit }) => ratio <= limit) ? 0 : 1;
