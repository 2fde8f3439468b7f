import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import firebase from '../firebase.json';

const read = (file: string) => readFileSync(join(__dirname, '../node_modules', file), 'utf8');

const STORAGE = '@react-native-async-storage/async-storage';
const ANDROID_STORAGE = `${STORAGE}/android/src/main/java/com/reactnativecommunity/asyncstorage`;

// If a library changes one of these, phones lack something and no error says so.
test.each([
  [
    'Android saves more than 6 MB',
    `${STORAGE}/android/config.gradle`,
    'AsyncStorage_db_size_in_MB',
  ],
  ['Android has a backup', `${ANDROID_STORAGE}/ReactDatabaseSupplier.java`, '"RKStorage"'],
  [
    'iPhones have a backup',
    `${STORAGE}/ios/RNCAsyncStorage.mm`,
    'RCTAsyncStorageExcludeFromBackup',
  ],
  ['Android offers Facebook', 'react-native-fbsdk-next/src/FBLoginManager.ts', '.FBLoginManager;'],
  [
    'phones have analytics',
    '@react-native-firebase/analytics/specs/NativeRNFBTurboAnalytics.ts',
    "'NativeRNFBTurboAnalytics'",
  ],
  // From 37 on Android ignores `withOneSize` in tools/phone/nativeProject.js.
  ['tablets keep the size', 'react-native/gradle/libs.versions.toml', 'targetSdk = "36"'],
])('%s: %s has %s', (_effect, file, name) => {
  expect(read(file)).toContain(name);
});

test("Firebase's library knows the settings that keep it from collecting data", () => {
  const schema = JSON.parse(read('@react-native-firebase/app/firebase-schema.json')) as {
    properties: { 'react-native': { properties: object } };
  };
  const known = Object.keys(schema.properties['react-native'].properties);
  expect(known).toEqual(expect.arrayContaining(Object.keys(firebase['react-native'])));
});
