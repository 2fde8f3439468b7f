/**
 * What the configuration has to know of one owner's app, as the build was given it: `.env.example`
 * says what each is for, also those that are read elsewhere. What is empty has no entry in the app.
 */
export const settings = {
  // Each name is written out: only `process.env.EXPO_PUBLIC_…` as a whole is replaced by its value.
  languages: process.env.EXPO_PUBLIC_LANGUAGES ?? '',

  privacyPolicy: process.env.EXPO_PUBLIC_PRIVACY_POLICY ?? '',
  termsOfService: process.env.EXPO_PUBLIC_TERMS_OF_SERVICE ?? '',
  reportService: process.env.EXPO_PUBLIC_REPORT_SERVICE ?? '',
  linkPreviewService: process.env.EXPO_PUBLIC_LINK_PREVIEW_SERVICE ?? '',
  assetStoreHost: process.env.EXPO_PUBLIC_ASSET_STORE_HOST ?? '',

  dealsCatalog: process.env.EXPO_PUBLIC_DEALS_CATALOG ?? '',
  loyaltyProgram: process.env.EXPO_PUBLIC_LOYALTY_PROGRAM ?? '',
  loyaltyCurrency: process.env.EXPO_PUBLIC_LOYALTY_CURRENCY || 'USD',
  reminder: process.env.EXPO_PUBLIC_REMINDER ?? '',
  hasDailyMessages: process.env.EXPO_PUBLIC_DAILY_MESSAGES === 'true',

  soundsFeed: process.env.EXPO_PUBLIC_SOUNDS_FEED ?? '',
  filmsFeed: process.env.EXPO_PUBLIC_FILMS_FEED ?? '',
  photosFeed: process.env.EXPO_PUBLIC_PHOTOS_FEED ?? '',
  articlesFeed: process.env.EXPO_PUBLIC_ARTICLES_FEED ?? '',
  blog: process.env.EXPO_PUBLIC_BLOG ?? '',
  videoChannel: process.env.EXPO_PUBLIC_VIDEO_CHANNEL ?? '',
  townCalendar: process.env.EXPO_PUBLIC_TOWN_CALENDAR ?? '',
  concertWidget: process.env.EXPO_PUBLIC_CONCERT_WIDGET ?? '',
  helpPage: process.env.EXPO_PUBLIC_HELP_PAGE ?? '',

  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '',
  youtubeKey: process.env.EXPO_PUBLIC_YOUTUBE_KEY ?? '',
  giphyAndroidKey: process.env.EXPO_PUBLIC_GIPHY_ANDROID_KEY ?? '',
  giphyIosKey: process.env.EXPO_PUBLIC_GIPHY_IOS_KEY ?? '',
  googlePlacesKey: process.env.EXPO_PUBLIC_GOOGLE_PLACES_KEY ?? '',
};
