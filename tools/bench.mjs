// npm run bench [-- <name>] [-- --json]: measures the app, each figure beside that of a rival.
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
/** Lets a benchmark collect the garbage of the one before it. */
const WITH_GARBAGE_COLLECTION = ['--js-flags=--expose-gc'];

async function runInNode(file, folder) {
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

async function runInPage(file, folder, { url, browser }) {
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
  await page.goto(`${url}/bench/${file}.html`);
  const results = await page.evaluate(() => window.results);
  await context.close();

  return results;
}

function print({ name, ours, rival, ratio, limit, unit }) {
  const figure = (value) => `${value.toPrecision(3)} ${unit}`;
  console.log(
    `${ratio <= limit ? '✓' : '✗'} ${name}: ${figure(ours)} against ${figure(rival)}, ${ratio.toFixed(2)} times (at most ${limit})`,
  );
}

const results = [];

/** Runs them one after another: at the same time they would slow each other down. */
async function runAll(chosen, bench) {
  for (const file of chosen) {
    const found = await bench(file);
    if (!json) found.forEach(print);
    results.push(...found);
  }
}

await withFolder(async (folder) => {
  await runAll(
    files.filter((file) => !isPage(file)),
    (file) => runInNode(file, folder),
  );
  const pages = files.filter(isPage);
  if (!pages.length) return;
  await buildForBrowser({ folder });
  await mkdir(join(folder, 'bench'));
  await withBrowser(folder, (site) => runAll(pages, (file) => runInPage(file, folder, site)), {
    args: WITH_GARBAGE_COLLECTION,
  });
});

if (json) console.log(JSON.stringify(results, null, 2));
process.exitCode = results.every(({ ratio, limit }) => ratio <= limit) ? 0 : 1;
