import { spawn } from 'node:child_process';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { root } from './expo.mjs';

/** Runs a command of the project's own packages; its words are kept and shown only when it fails. */
export async function run(command, ...args) {
  const child = spawn('npx', ['--no', '--', command, ...args], { cwd: root, env: { ...process.env, FORCE_COLOR: process.stdout.isTTY ? '1' : '0' } });
  let output = '';
  child.stdout.on('data', (text) => { output += text; });
  child.stderr.on('data', (text) => { output += text; });
  const code = await new Promise((resolve) => { child.on('error', () => { resolve(1); }).on('close', resolve); });
  return { ok: code === 0, output };
}

export async function unitTests() {
  const folder = await mkdtemp(join(tmpdir(), 'nuvelle-'));
  const file = join(folder, 'jest.json');
  const result = await run('jest', '--silent', '--json', `--outputFile=${file}`, '--reporters=default');
  const counts = await readFile(file, 'utf8').then(JSON.parse).catch(() => ({ numPassedTests: 0, numFailedTests: 0, numRuntimeErrorTestSuites: 1 }));
  await rm(folder, { recursive: true });
  return { ...result, passed: counts.numPassedTests, failed: counts.numFailedTests + counts.numRuntimeErrorTestSuites };
}
