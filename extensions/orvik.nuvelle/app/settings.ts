/** Where the app is found: what people share when they share it. */
export const APP_ADDRESSES = {
  web: process.env.EXPO_PUBLIC_WEB_SITE || undefined,
  android: process.env.EXPO_PUBLIC_ANDROID_STORE_PAGE || undefined,
  ios: process.env.EXPO_PUBLIC_IOS_STORE_PAGE || undefined,
};
