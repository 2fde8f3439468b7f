import { readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { root, run } from './run.mjs';

async function runJest() {
  const file = join(tmpdir(), `nuvelle-unit-tests-${process.pid}.json`);
  const error = await run('jest', ['--json', `--outputFile=${file}`, '--silent']).catch(
    (reason) => reason,
  );

  const { testResults } = JSON.parse(
    await readFile(file, 'utf8').catch(() => {
      throw error;
    }),
  );

  await rm(file);
  return testResults;
}

const count = (files, status) =>
  files.flatMap(({ assertionResults }) => assertionResults).filter((test) => test.status === status)
    .length;

/** Tests that only find missing or outdated translations. */
const isTranslation = ({ name }) => name.endsWith('untranslated.test.ts');

/** What the message of such a failed test lists. */
const untranslatedIn = ({ message }) =>
  [...message.matchAll(/^\s*\+\s+"(.*)",$/gm)].map(([, line]) => line.replaceAll('\\"', '"'));

/**
 * The titles of `test.todo`, which are hints, such as on translations that nothing uses any more.
 */
const hintsIn = ({ assertionResults }) =>
  assertionResults.filter(({ status }) => status === 'todo').map(({ title }) => title);

/**
 * Runs all unit tests and counts them. A file that can't be loaded counts as one failed test. With
 * `mayBeEnglish`, missing translations are only listed.
 */
export async function unitTests({ mayBeEnglish = false } = {}) {
  const files = await runJest();
  const isOnlyUntranslated = (file) =>
    mayBeEnglish && isTranslation(file) && untranslatedIn(file).length;
  const failed = files.filter((file) => file.status === 'failed' && !isOnlyUntranslated(file));
  const untranslated = files.filter(isOnlyUntranslated).flatMap(untranslatedIn);
  const notes = files.flatMap(hintsIn);

  if (untranslated.length) {
    notes.push('Missing or outdated translations; npm test wants them all:', ...untranslated);
  }

  return {
    passed: count(files, 'passed'),
    failed: failed.reduce((sum, file) => sum + (count([file], 'failed') || 1), 0),
    output: failed.map(({ name, message }) => `${relative(root, name)}\n${message}`).join('\n'),
    note: notes.join('\n'),
  };
}
