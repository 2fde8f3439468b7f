export const en = {
  mavlin: {
    cms: {
      androidLocationPermissionTitle: 'Location Permission',
      androidLocationPermissionMessage:
        'This app needs access to your location to display relevant data.',
      androidLocationPermissionDisabled:
        'You disabled location permissions for this application. Do you want to enable them now?',
      androidLocationPermissionEnable: 'Enable',
      iosLocationPermissionDisabled:
        'You disabled location permissions for this application. Do you want to enable it in settings now?',
      iosLocationPermissionSettings: 'Go to Settings',
      cancelLocationPermissions: 'Cancel',
      locationPermissionsPrompt: 'Grant location access',
      noLocationsProvidedErrorMessage: 'None of your items have a location specified.',
      directionsButton: 'Directions',
      descriptionTitle: 'INFORMATION',
      mapTitle: 'LOCATION',
      openHours: 'OPEN HOURS',
      emailButton: 'Email',
      phoneButton: 'Phone',
      websiteButton: 'Visit webpage',
      twitterButton: 'Visit X (Twitter)',
      facebookButton: 'Visit Facebook',
      instagramButton: 'Visit Instagram',
      tiktokButton: 'Visit TikTok',
      linkedInButton: 'Visit LinkedIn',
      rsvpButton: 'RSVP',
      navBarListViewButton: 'List',
      navBarMapViewButton: 'Map',
      noSearchResultsText: 'No results found',
      noSearchResultsInCategoryText: 'No results found in “{{category}}”',
      searchEverythingButton: 'SEARCH EVERYTHING',
      searchResultsText: 'Results: {{count}}',
      someSearchResultsText: 'There are results',
      searchPlaceholder: 'Search',
      searchInCategoryPlaceholder: 'Search in “{{category}}”',
      clearSearchButton: 'Clear search',
    },
  },
} as const;

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.cms': typeof en.mavlin.cms;
  }
}
