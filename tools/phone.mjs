// npm run phone: writes the native projects anew, to be built with the phone makers' own tools.
import outsideServices from './phone/outsideServices.js';
import { root, run } from './support/run.mjs';

const { facebookAccount, missingPushFiles, readSettings } = outsideServices;
readSettings(root);
const { EXPO_PUBLIC_RELEASE: release, EXPO_PUBLIC_GOOGLE_MAPS_KEY: mapsKey } = process.env;
const pushFiles = missingPushFiles(root);

/** What the app will lack on phones, and why. */
const missing = [
  release !== 'true' &&
    'Articles, accounts and all other content: EXPO_PUBLIC_RELEASE is not "true".',
  pushFiles.length && `Push messages and analytics: there is no ${pushFiles.join(' and no ')}.`,
  !mapsKey && 'Maps on Android: EXPO_PUBLIC_GOOGLE_MAPS_KEY is empty.',
  !facebookAccount() &&
    'Signing in with Facebook: EXPO_PUBLIC_FACEBOOK_APP_ID or its token is empty.',
].filter(Boolean);

await run('expo', ['prebuild', '--clean', '--no-install'], { CI: '1' });
console.log('The projects are in android/ and ios/. README.md says how to go on.');
if (missing.length) console.log(`This app will do without:\n- ${missing.join('\n- ')}`);
