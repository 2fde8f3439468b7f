// npm run android, npm run ios: runs the app on a phone, and updates it with each change of its
// code. The server of the code also runs the sample services: see metro.config.js.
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
  // All settings are loaded. Expo would read .env.local again, and override the sample's.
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

// Expo gets Ctrl+C, too, and ends what it has started. This process has to wait for it.
process.on('SIGINT', () => {});
