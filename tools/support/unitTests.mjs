import { readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { root, run } from './run.mjs';

/** Runs all unit tests and counts them; a file that can't even load counts as one that failed. */
export async function unitTests() {
  const file = join(tmpdir(), `nuvelle-unit-tests-${process.pid}.json`);
  const error = await run('jest', ['--json', `--outputFile=${file}`, '--silent']).catch(
    (reason) => reason,
  );

  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites, testResults } = JSON.parse(
    await readFile(file, 'utf8').catch(() => {
      throw error;
    }),
  );

  await rm(file);
  const output = testResults
    .filter(({ status }) => status === 'failed')
    .map(({ name, message }) => `${relative(root, name)}\n${message}`)
    .join('\n');

  return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites, output };
}
