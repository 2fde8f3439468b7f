import { execFile } from 'node:child_process';
import { readdir } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
import { run } from './run.mjs';

const COMPILERS = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

const compiler = join(
  dirname(createRequire(import.meta.url).resolve('hermes-compiler/package.json')),
  'hermesc',
  COMPILERS[process.platform],
);

/**
 * Bundles the app for "android" or "ios" and compiles it for the phone's engine, without the slow
 * optimisations of a release.
 */
export async function compileForPhone(platform, folder) {
  await run('expo', ['export', '--platform', platform, '--no-bytecode', '--output-dir', folder]);
  const scripts = (await readdir(folder, { recursive: true })).filter((file) =>
    /\.(js|hbc)$/.test(file),
  );
  if (!scripts.length) throw new Error(`The ${platform} export holds no script.`);
  for (const script of scripts) {
    await promisify(execFile)(compiler, [
      '-emit-binary',
      '-O0',
      '-w',
      '-out',
      join(folder, `${script}.compiled`),
      join(folder, script),
    ]);
  }
}
