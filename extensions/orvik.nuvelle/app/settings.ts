/** Where the app is found: what people share when they share it. */
export const APP_ADDRESSES = {
  web: process.env.EXPO_PUBLIC_WEB_SITE ?? 'https://nuvelle.example',
  android: process.env.EXPO_PUBLIC_ANDROID_STORE_PAGE ?? 'https://nuvelle.example/android',
  ios: process.env.EXPO_PUBLIC_IOS_STORE_PAGE ?? 'https://nuvelle.example/ios',
};
