export const cms = {
  categories: {
    2536400: 'Första trimestern', // First trimester
    2536401: 'Andra trimestern', // Second trimester
    2536402: 'Tredje trimestern', // Third trimester
    2536380: 'Min kropp', // My body
    2536381: 'Min vardag', // My days
    2536406: 'Förberedelser', // Getting ready
    2536407: 'Förlossningen', // The birth
    2536408: 'När planerna ändras', // When plans change
    3600111: 'Min nyfödda', // My newborn
    3600112: 'Mjölk', // Milk
    2536426: 'Efter förlossningen', // After the birth
    2536427: 'Det första året', // The first year
    2536422: 'Hur jag mår', // How I feel
    2536424: 'Att få hjälp', // Finding help
    3610201: 'Medan jag väntar', // While I wait
    3610202: 'Att föda', // Giving birth
    3610203: 'Med en bebis', // With a baby
    3610401: 'För mig', // For me
    3610402: 'För min bebis', // For my baby
    3610501: 'Vård', // Care
    3610502: 'Sällskap', // Company
    3610601: 'Före förlossningen', // Before the birth
    3610602: 'Med en bebis', // With a baby
    3611001: 'Före förlossningen', // Before the birth
    3611002: 'Med en bebis', // With a baby
  },
  androidLocationPermissionTitle: 'Din plats',
  androidLocationPermissionMessage:
    'Appen behöver veta var du är för att visa det som finns nära dig.',
  androidLocationPermissionDisabled: 'Appen får inte se din plats. Vill du tillåta det nu?',
  androidLocationPermissionEnable: 'Tillåt',
  iosLocationPermissionDisabled:
    'Appen får inte se din plats. Vill du tillåta det i inställningarna nu?',
  iosLocationPermissionSettings: 'Öppna inställningar',
  cancelLocationPermissions: 'Avbryt',
  locationPermissionsPrompt: 'Tillåt plats',
  noLocationsProvidedErrorMessage: 'Inget av det som visas här har en plats på kartan.',
  directionsButton: 'Vägbeskrivning',
  descriptionTitle: 'INFORMATION',
  mapTitle: 'PLATS',
  openHours: 'ÖPPETTIDER',
  emailButton: 'E-post',
  phoneButton: 'Telefon',
  websiteButton: 'Besök webbplatsen',
  twitterButton: 'Besök X (Twitter)',
  facebookButton: 'Besök Facebook',
  instagramButton: 'Besök Instagram',
  tiktokButton: 'Besök TikTok',
  linkedInButton: 'Besök LinkedIn',
  rsvpButton: 'Anmäl dig',
  navBarListViewButton: 'Lista',
  navBarMapViewButton: 'Karta',
  noSearchResultsText: 'Inga träffar',
  searchResultsText: 'Träffar: {{count}}',
  searchPlaceholder: 'Sök',
  clearSearchButton: 'Rensa sökningen',
};
