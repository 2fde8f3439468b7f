// npm run android, npm run ios: the running app on a phone, updated with each change of its code.
// What serves the code answers for the sample services, too: see metro.config.js.
import { findAndroidStudio } from './support/androidStudio.mjs';
import { checkSettings, loadSettings } from './support/ownSettings.mjs';
import { start } from './support/run.mjs';
import sampleSettings from './support/sampleSettings.js';

const [platform, ...options] = process.argv.slice(2);

loadSettings();
const isRelease = process.env.EXPO_PUBLIC_RELEASE === 'true';
if (isRelease) checkSettings();

const settings = {
  ...(!isRelease && sampleSettings),
  // All settings are there by now. Expo would read the owner's once more.
  EXPO_NO_DOTENV: '1',
};

const expo = start(
  'expo',
  [`run:${platform}`, ...options],
  { ...settings, ...findAndroidStudio() },
  'inherit',
);

expo.on('exit', (code) => {
  process.exitCode = code ?? 1;
});

// Expo hears of Ctrl+C itself, and ends what it has started.
process.on('SIGINT', () => {});
