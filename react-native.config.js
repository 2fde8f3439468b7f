// Which libraries become part of the phone's app. Without an entry here, all do.
const { facebookAccount, missingPushFiles } = require('./tools/phone/outsideServices');
const loadSettings = require('./tools/support/loadSettings');

const NOWHERE = { platforms: { android: null, ios: null } };
const ON_ANDROID = { platforms: { ios: null } };
const ON_IPHONES = { platforms: { android: null } };

loadSettings(__dirname);
const hasPushFiles = missingPushFiles(__dirname).length === 0;

module.exports = {
  dependencies: {
    // Without its files it ends the app at the start.
    ...(!hasPushFiles && {
      '@react-native-firebase/app': NOWHERE,
      '@react-native-firebase/analytics': NOWHERE,
    }),
    // On Android it would take the messages away from expo-notifications.
    '@react-native-firebase/messaging': hasPushFiles ? ON_IPHONES : NOWHERE,
    // What of it would start with an iPhone's app is left out in package.json.
    'react-native-fbsdk-next': facebookAccount() ? ON_ANDROID : NOWHERE,
  },
};
