export const cms = {
  categories: {
    2536400: 'पहली तिमाही', // First trimester
    2536401: 'दूसरी तिमाही', // Second trimester
    2536402: 'तीसरी तिमाही', // Third trimester
    2536380: 'मेरा शरीर', // My body
    2536381: 'मेरे दिन', // My days
    2536406: 'तैयारी', // Getting ready
    2536407: 'प्रसव', // The birth
    2536408: 'जब योजना बदले', // When plans change
    3600111: 'मेरा नवजात', // My newborn
    3600112: 'दूध', // Milk
    2536426: 'प्रसव के बाद', // After the birth
    2536427: 'पहला साल', // The first year
    2536422: 'मेरा मन', // How I feel
    2536424: 'मदद कहाँ मिले', // Finding help
    3610201: 'इंतज़ार के दिन', // While I wait
    3610202: 'प्रसव', // Giving birth
    3610203: 'बच्चे के साथ', // With a baby
    3610401: 'मेरे लिए', // For me
    3610402: 'मेरे बच्चे के लिए', // For my baby
    3610501: 'देखभाल', // Care
    3610502: 'साथ', // Company
    3610601: 'प्रसव से पहले', // Before the birth
    3610602: 'बच्चे के साथ', // With a baby
    3611001: 'प्रसव से पहले', // Before the birth
    3611002: 'बच्चे के साथ', // With a baby
  },
  androidLocationPermissionTitle: 'आपकी लोकेशन',
  androidLocationPermissionMessage: 'आपके आस-पास की चीज़ें दिखाने के लिए ऐप को आपकी लोकेशन चाहिए।',
  androidLocationPermissionDisabled:
    'ऐप को आपकी लोकेशन देखने की अनुमति नहीं है। क्या आप अभी अनुमति देना चाहती हैं?',
  androidLocationPermissionEnable: 'अनुमति दें',
  iosLocationPermissionDisabled:
    'ऐप को आपकी लोकेशन देखने की अनुमति नहीं है। क्या आप अभी सेटिंग में जाकर अनुमति देना चाहती हैं?',
  iosLocationPermissionSettings: 'सेटिंग खोलें',
  cancelLocationPermissions: 'रद्द करें',
  locationPermissionsPrompt: 'लोकेशन की अनुमति दें',
  noLocationsProvidedErrorMessage: 'यहाँ की किसी भी चीज़ की जगह नक्शे पर नहीं दी गई है।',
  directionsButton: 'रास्ता देखें',
  descriptionTitle: 'जानकारी',
  mapTitle: 'जगह',
  openHours: 'खुलने का समय',
  emailButton: 'ईमेल',
  phoneButton: 'फ़ोन',
  websiteButton: 'वेबसाइट देखें',
  twitterButton: 'X (Twitter) देखें',
  facebookButton: 'Facebook देखें',
  instagramButton: 'Instagram देखें',
  tiktokButton: 'TikTok देखें',
  linkedInButton: 'LinkedIn देखें',
  rsvpButton: 'आने की सूचना दें',
  navBarListViewButton: 'सूची',
  navBarMapViewButton: 'नक्शा',
  noSearchResultsText: 'कुछ नहीं मिला',
  searchResultsText: 'परिणाम: {{count}}',
  searchPlaceholder: 'खोजें',
  clearSearchButton: 'खोज मिटाएँ',
};
