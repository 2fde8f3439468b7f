import { execFile } from 'node:child_process';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';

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

/** Compiles a script for Hermes, without the slow optimisations of a release. */
export const compileForPhone = (script) =>
  promisify(execFile)(compiler, ['-emit-binary', '-O0', '-w', '-out', `${script}.hbc`, script]);
