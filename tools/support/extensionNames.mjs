import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './run.mjs';

/**
 * Checks that tsconfig.json has a path for the first part of each extension's name. Without it,
 * nearly everything fails, and no error gives the reason.
 */
export function checkExtensionNames() {
  const { compilerOptions } = JSON.parse(readFileSync(join(root, 'tsconfig.json'), 'utf8'));
  const known = Object.keys(compilerOptions.paths);
  const unknown = readdirSync(join(root, 'extensions'), { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => `${name.split('.', 1)[0]}.*`)
    .filter((name) => !known.includes(name));

  for (const name of new Set(unknown)) {
    console.error(
      `Nothing can import extensions/${name} yet. Enter this in tsconfig.json, beside "mavlin.*":\n  "${name}": ["./extensions/${name}/app"]`,
    );
  }

  if (unknown.length) process.exit(1);
}
