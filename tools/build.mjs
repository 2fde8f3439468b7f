// npm run build [-- --release] [-- --to <folder>]: the browser build as static files.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { buildForBrowser } from './support/buildForBrowser.mjs';
import { root } from './support/run.mjs';

const settings = join(root, '.env.local');
if (existsSync(settings)) process.loadEnvFile(settings);

const { values } = parseArgs({
  options: { release: { type: 'boolean' }, to: { type: 'string', default: 'dist' } },
});

const release = values.release ?? process.env.EXPO_PUBLIC_RELEASE === 'true';
await buildForBrowser({ release, folder: values.to });
console.log(`${release ? 'The release' : 'The app with its sample content'} is in ${values.to}/`);
