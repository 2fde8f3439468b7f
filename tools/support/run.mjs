import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../../', import.meta.url));

/** The packages of the programs that can be run. */
const PACKAGES = {
  depcruise: 'dependency-cruiser',
  eslint: 'eslint',
  expo: 'expo',
  jest: 'jest',
  playwright: '@playwright/test',
  prettier: 'prettier',
  tsc: 'typescript',
  vite: 'vite',
};

const ENVIRONMENT = {
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
  [process.stdout.isTTY ? 'FORCE_COLOR' : 'NO_COLOR']: '1',
};

function programFile(name) {
  const folder = join(root, 'node_modules', PACKAGES[name]);
  const { bin } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  return join(folder, typeof bin === 'string' ? bin : bin[name]);
}

/**
 * Starts a program.
 * @param {string} program
 * @param {readonly string[]} args
 * @param {NodeJS.ProcessEnv} env
 * @param {import('node:child_process').StdioOptions} stdio
 */
export const start = (program, args, env, stdio) =>
  spawn(process.execPath, [programFile(program), ...args], {
    cwd: root,
    env: { ...process.env, ...ENVIRONMENT, ...env },
    stdio,
  });

/** Runs a program to its end. If it fails, the error has its output. */
export async function run(program, args, env = {}) {
  const child = start(program, args, env, ['ignore', 'pipe', 'pipe']);
  let log = '';
  for (const output of [child.stdout, child.stderr]) {
    output.on('data', (text) => {
      log += text;
    });
  }

  const code = await new Promise((resolve, reject) => {
    child.on('error', reject).on('close', resolve);
  });

  if (code !== 0) throw new Error(log.trim() || `${program} ended with ${code}.`);
}
