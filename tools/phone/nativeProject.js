// What the written Android and iOS projects need beyond Expo's own settings.
const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withGradleProperties,
  withMainActivity,
} = require('expo/config-plugins');

/** The name under which app/App.ts registers the app. */
const COMPONENT = 'Nuvelle';

const replaceOnce = (text, from, to) => {
  if (text.split(from).length !== 2) {
    throw new Error(
      `The template no longer has ${from} once: adjust tools/phone/nativeProject.js.`,
    );
  }

  return text.replace(from, to);
};

const withComponent = (config) =>
  withMainActivity(
    withAppDelegate(config, (ios) => {
      ios.modResults.contents = replaceOnce(
        ios.modResults.contents,
        'withModuleName: "main"',
        `withModuleName: "${COMPONENT}"`,
      );
      return ios;
    }),
    (android) => {
      android.modResults.contents = replaceOnce(
        android.modResults.contents,
        'getMainComponentName(): String = "main"',
        `getMainComponentName(): String = "${COMPONENT}"`,
      );
      return android;
    },
  );

// The device storage ends at 6 MB there, and a year of articles takes more.
const withRoomToSave = (config) =>
  withGradleProperties(config, (android) => {
    android.modResults.push({ type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '50' });
    return android;
  });

// Android ends an app that opens a map without a key. With a wrong one it shows an empty map.
const withMapsKey = (config) =>
  withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'com.google.android.geo.API_KEY',
      process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY || 'none',
    );

    return android;
  });

// A preview starts anew when its code is scanned again: that leads to preview://open-app/ and the
// app's number.
const withPreviewLinks = (config) =>
  process.env.EXPO_PUBLIC_PRODUCTION === 'false'
    ? { ...config, scheme: [config.scheme, 'preview'].flat() }
    : config;

// Whoever can send the app new code can do anything with it.
const checkUpdates = ({ updates }) => {
  if (updates?.url && !(updates.url.startsWith('https://') && updates.codeSigningCertificate)) {
    throw new Error('app.json: updates.url needs https and a codeSigningCertificate.');
  }
};

module.exports = (config) => {
  checkUpdates(config);
  return withMapsKey(withRoomToSave(withComponent(withPreviewLinks(config))));
};
