import { createHash } from 'node:crypto';
import { readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { findStart, inPieces, readModule } from './findStart.mjs';
import { root } from './run.mjs';

const SCRIPTS = '_expo/static/js/web';
/** The browser makes several scripts ready side by side, and one as large as all of them in one go. */
const PARTS = 8;
/** Has the browser compile all of a script while it comes in. Else each function is compiled when it is first called, and the start waits for it. */
const NOW = '//# allFunctionsCalledOnLoad';
/** For a module of which the start runs less than this share, that would be lost time. */
const MUCH = 0.3;

/** The names under which an extension may offer something to the platform. */
async function readContract() {
  const [, members] = /export interface Extension<[^{]*\{([^]*?)\n\}/.exec(await readFile(join(root, 'packages/core/extension.ts'), 'utf8'));
  return [...members.matchAll(/^ {2}(\w+)\?:/gm)].map(([, name]) => name);
}

/** Scripts of about the same length, in the order of the modules. */
function inParts(modules) {
  const parts = Array.from({ length: PARTS }, () => []), share = modules.reduce((sum, { code }) => sum + code.length, 0) / PARTS;
  let done = 0;
  for (const { code } of modules) {
    parts[Math.floor(done / share)].push(code);
    done += code.length;
  }
  return parts;
}

/**
 * The bundler puts into the first scripts all that some doorway offers, and what two late parts share: each new extension would slow
 * down the start. Here only what the start uses stays in them. The rest is one script, which index.web.ts loads with the first late part.
 * `use` is what findUse tells of the same folder; without it every module counts as used.
 */
export async function arrangeScripts(folder, use = new Map()) {
  const directory = join(folder, SCRIPTS), files = await readdir(directory), page = join(folder, 'index.html'), html = await readFile(page, 'utf8');
  const entry = /\/(index-\w+\.js)"/.exec(html)?.[1];
  const read = async (name) => inPieces(await readFile(join(directory, files.find((file) => file.startsWith(name))), 'utf8'));
  const pieces = [...await read('__common-'), ...await read('App-'), ...await read(entry)];
  const modules = pieces.filter((code) => code.startsWith('__d')).map(readModule), runs = pieces.filter((code) => code.startsWith('__r'));
  // index.web.ts imports the app as if it came late, since the sample services must stand before it.
  const first = [...runs.map((code) => /\d+/.exec(code)[0]), /"(\d+)":"[^"]*\/App-/.exec(pieces.join())[1]];
  const start = findStart(modules, first.map(Number), await readContract());

  async function write(name, pieces) {
    const text = pieces.join('\n'), file = `${name}-${createHash('md5').update(text).digest('hex')}.js`;
    await writeFile(join(directory, file), text);
    return `/${SCRIPTS}/${file}`;
  }
  const isRare = ({ id }) => use.get(id) < MUCH, early = modules.filter((module) => start.has(module));
  const parts = [early.filter(isRare).map(({ code }) => code), ...inParts(early.filter((module) => !isRare(module))).map((part) => [NOW, ...part])];
  parts.at(-1).push(...runs);
  const addresses = await Promise.all(parts.filter((part) => part.length).map((part) => write('start', part)));
  const lateScript = await write('late', modules.filter((module) => !start.has(module)).map(({ code }) => code));
  // The app's own script stays: when the app can't run, the bundler asks for it, and only then tells what went wrong.
  for (const file of files) if (file === entry || file.startsWith('__common-')) await rm(join(directory, file));

  await writeFile(page, html
    .replace('<html ', `<html data-late-script="${lateScript}" `)
    .replace(/<script src="[^"]*\/__common-[^>]*><\/script>/, '')
    .replace(/<script src="[^"]*\/index-[^>]*><\/script>/, addresses.map((address) => `<script src="${address}" defer></script>`).join('')));
}
