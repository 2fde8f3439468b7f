// npm run phone: writes the native projects anew, to be built with the phone makers' own tools.
import { loadSettings, tellMissingSettings } from './support/missingSettings.mjs';
import { run } from './support/run.mjs';

// Without a version Expo takes its newest template, which belongs to another toolkit.
const TEMPLATE = 'expo-template-bare-minimum@56.0.37';

loadSettings();
await run('expo', ['prebuild', '--clean', '--no-install', '--template', TEMPLATE], { CI: '1' });
console.log('The projects are in android/ and ios/. README.md says how to go on.');
tellMissingSettings();
