// npm run build [-- --release] [-- --to <folder>]: the browser build as static files.
import { parseArgs } from 'node:util';
import { buildForBrowser } from './support/buildForBrowser.mjs';
import { checkSettings, loadSettings, tellMissingSettings } from './support/ownSettings.mjs';

loadSettings();

const { values } = parseArgs({
  options: { release: { type: 'boolean' }, to: { type: 'string', default: 'dist' } },
});

const release = values.release ?? process.env.EXPO_PUBLIC_RELEASE === 'true';
if (release) checkSettings();
await buildForBrowser({ release, folder: values.to });
console.log(`${release ? 'The release' : 'The app with its sample content'} is in ${values.to}/`);
if (release) tellMissingSettings();
