export const cms = {
  categories: {
    2536400: 'প্রথম তিন মাস', // First trimester
    2536401: 'মাঝের তিন মাস', // Second trimester
    2536402: 'শেষ তিন মাস', // Third trimester
    2536380: 'আমার শরীর', // My body
    2536381: 'আমার দিনগুলো', // My days
    2536406: 'প্রস্তুতি', // Getting ready
    2536407: 'প্রসব', // The birth
    2536408: 'পরিকল্পনা বদলালে', // When plans change
    3600111: 'আমার নবজাতক', // My newborn
    3600112: 'দুধ', // Milk
    2536426: 'প্রসবের পরে', // After the birth
    2536427: 'প্রথম বছর', // The first year
    2536422: 'আমার মন', // How I feel
    2536424: 'সাহায্য পাওয়া', // Finding help
    3610201: 'অপেক্ষার দিনগুলো', // While I wait
    3610202: 'প্রসব', // Giving birth
    3610203: 'বাচ্চার সঙ্গে', // With a baby
    3610401: 'আমার জন্য', // For me
    3610402: 'আমার বাচ্চার জন্য', // For my baby
    3610501: 'যত্ন', // Care
    3610502: 'সঙ্গ', // Company
    3610601: 'প্রসবের আগে', // Before the birth
    3610602: 'শিশুকে নিয়ে', // With a baby
    3611001: 'প্রসবের আগে', // Before the birth
    3611002: 'শিশুকে নিয়ে', // With a baby
  },
  androidLocationPermissionTitle: 'আপনার অবস্থান',
  androidLocationPermissionMessage:
    'আপনার কাছাকাছি কী আছে তা দেখাতে অ্যাপটির আপনার অবস্থান জানা দরকার।',
  androidLocationPermissionDisabled: 'আপনার অবস্থান দেখার অনুমতি অ্যাপটির নেই। এখন অনুমতি দিতে চান?',
  androidLocationPermissionEnable: 'অনুমতি দিন',
  iosLocationPermissionDisabled:
    'আপনার অবস্থান দেখার অনুমতি অ্যাপটির নেই। এখন সেটিংসে গিয়ে অনুমতি দিতে চান?',
  iosLocationPermissionSettings: 'সেটিংস খুলুন',
  cancelLocationPermissions: 'বাতিল করুন',
  locationPermissionsPrompt: 'অবস্থানের অনুমতি দিন',
  noLocationsProvidedErrorMessage: 'এখানকার কোনো কিছুরই অবস্থান মানচিত্রে দেওয়া নেই।',
  directionsButton: 'পথ দেখুন',
  descriptionTitle: 'তথ্য',
  mapTitle: 'অবস্থান',
  openHours: 'খোলা থাকার সময়',
  emailButton: 'ইমেইল',
  phoneButton: 'ফোন',
  websiteButton: 'ওয়েবসাইট দেখুন',
  twitterButton: 'X (Twitter) দেখুন',
  facebookButton: 'Facebook দেখুন',
  instagramButton: 'Instagram দেখুন',
  tiktokButton: 'TikTok দেখুন',
  linkedInButton: 'LinkedIn দেখুন',
  rsvpButton: 'আসবেন কি না জানান',
  navBarListViewButton: 'তালিকা',
  navBarMapViewButton: 'মানচিত্র',
  noSearchResultsText: 'কিছু পাওয়া যায়নি',
  searchResultsText: 'ফলাফল: {{count}}',
  searchPlaceholder: 'খুঁজুন',
  clearSearchButton: 'খোঁজার লেখা মুছুন',
};
