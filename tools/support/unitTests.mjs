import { readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from './run.mjs';

/** Runs all unit tests and counts them; a file that can't even load counts as one that failed. */
export async function unitTests() {
  const file = join(tmpdir(), `nuvelle-unit-tests-${process.pid}.json`);
  const error = await run('jest', ['--json', `--outputFile=${file}`, '--silent']).catch((reason) => reason);
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(await readFile(file, 'utf8').catch(() => { throw error; }));
  await rm(file);
  return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites, output: error?.message };
}
