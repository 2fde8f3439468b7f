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

/** What is only written in English so far: the app shows it so, and a translation can wait. */
const isTranslation = ({ name }) => name.endsWith('untranslated.test.ts');

/** The lines that name a file of translations in what a failed test says. */
const untranslatedIn = ({ message }) =>
  [...message.matchAll(/^\s*\+\s+"(.*\/tables\/.*)",$/gm)].map(([, line]) =>
    line.replaceAll('\\"', '"'),
  );

/** What a test only tells, such as a translation that nobody needs any more. */
const toldIn = ({ assertionResults }) =>
  assertionResults.filter(({ status }) => status === 'todo').map(({ title }) => title);

/**
 * Runs all unit tests and counts them; a file that can't even load counts as one that failed. With
 * `mayBeEnglish` texts that lack a translation are told, and fail nothing.
 */
export async function unitTests({ mayBeEnglish = false } = {}) {
  const files = await runJest();
  const isForgiven = (file) => mayBeEnglish && isTranslation(file) && untranslatedIn(file).length;
  const failed = files.filter((file) => file.status === 'failed' && !isForgiven(file));
  const untranslated = files.filter(isForgiven).flatMap(untranslatedIn);
  const notes = files.flatMap(toldIn);

  if (untranslated.length) {
    notes.push('Only in English so far; npm test wants them all:', ...untranslated);
  }

  return {
    passed: count(files, 'passed'),
    failed: failed.reduce((sum, file) => sum + (count([file], 'failed') || 1), 0),
    output: failed.map(({ name, message }) => `${relative(root, name)}\n${message}`).join('\n'),
    note: notes.join('\n'),
  };
}
