import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import loadSettingsOf from './loadSettings.js';
import { root } from './run.mjs';
import findMisshapen from './settingForms.js';

/** Loads the owner's settings for this process and those that it starts. */
export const loadSettings = () => loadSettingsOf(root);

/**
 * Ends the process if a setting has the wrong form: a release might not find its services with it.
 */
export function checkSettings() {
  const faults = findMisshapen(process.env);
  if (!faults.length) return;

  console.error(
    `${faults.join('\n')}\nThe settings stand in .env.local; .env.example explains them.`,
  );
  process.exit(1);
}

const NOTE = /^# (Without it|Needed): (.*)$/;
const SETTING = /^(EXPO_PUBLIC_\w+)=/;

/**
 * The notes in `.env.example` on settings that are empty: what a release lacks without them, and
 * which ones it needs.
 */
function findMissing() {
  const missing = { 'Without it': [], Needed: [] };
  let note;

  for (const line of readFileSync(join(root, '.env.example'), 'utf8').split('\n')) {
    const [, kind, text] = NOTE.exec(line) ?? [];
    const [, name] = SETTING.exec(line) ?? [];

    if (kind) note = { kind, text };
    else if (!name) note = undefined;
    else if (note && !process.env[name]) missing[note.kind].push({ name, text: note.text });
  }

  return missing;
}

/** Prints what a release has no settings for. */
export function tellMissingSettings() {
  const { 'Without it': without, Needed: needed } = findMissing();
  for (const { name, text } of needed) console.log(`${name} is not set. Needed: ${text}`);
  if (!without.length) return;

  const losses = [...new Set(without.map(({ text }) => text))];
  console.log(`Left out, since .env.local has no settings for it: ${losses.join(', ')}.`);
}
