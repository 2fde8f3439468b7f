export const cms = {
  categories: {
    2536400: 'Primer trimestre', // First trimester
    2536401: 'Segundo trimestre', // Second trimester
    2536402: 'Tercer trimestre', // Third trimester
    2536380: 'Mi cuerpo', // My body
    2536381: 'Mi día a día', // My days
    2536406: 'Preparativos', // Getting ready
    2536407: 'El parto', // The birth
    2536408: 'Cuando cambian los planes', // When plans change
    3600111: 'Mi recién nacido', // My newborn
    3600112: 'Leche', // Milk
    2536426: 'Después del parto', // After the birth
    2536427: 'El primer año', // The first year
    2536422: 'Cómo me siento', // How I feel
    2536424: 'Encontrar ayuda', // Finding help
    3610201: 'Mientras espero', // While I wait
    3610202: 'El parto', // Giving birth
    3610203: 'Con un bebé', // With a baby
    3610401: 'Para mí', // For me
    3610402: 'Para mi bebé', // For my baby
    3610501: 'Salud y ayuda', // Care
    3610502: 'Compañía', // Company
    3610601: 'Antes del parto', // Before the birth
    3610602: 'Con un bebé', // With a baby
    3611001: 'Antes del parto', // Before the birth
    3611002: 'Con un bebé', // With a baby
  },
  androidLocationPermissionTitle: 'Tu ubicación',
  androidLocationPermissionMessage:
    'La app necesita saber dónde estás para mostrarte lo que tienes cerca.',
  androidLocationPermissionDisabled:
    'La app no tiene permiso para ver tu ubicación. ¿Quieres permitirlo ahora?',
  androidLocationPermissionEnable: 'Permitir',
  iosLocationPermissionDisabled:
    'La app no tiene permiso para ver tu ubicación. ¿Quieres permitirlo ahora en los ajustes?',
  iosLocationPermissionSettings: 'Abrir los ajustes',
  cancelLocationPermissions: 'Cancelar',
  locationPermissionsPrompt: 'Permitir la ubicación',
  noLocationsProvidedErrorMessage: 'Nada de lo que hay aquí tiene un lugar en el mapa.',
  directionsButton: 'Cómo llegar',
  descriptionTitle: 'INFORMACIÓN',
  mapTitle: 'UBICACIÓN',
  openHours: 'HORARIO',
  emailButton: 'Correo',
  phoneButton: 'Teléfono',
  websiteButton: 'Visitar el sitio web',
  twitterButton: 'Visitar X (Twitter)',
  facebookButton: 'Visitar Facebook',
  instagramButton: 'Visitar Instagram',
  tiktokButton: 'Visitar TikTok',
  linkedInButton: 'Visitar LinkedIn',
  rsvpButton: 'Confirmar asistencia',
  navBarListViewButton: 'Lista',
  navBarMapViewButton: 'Mapa',
  noSearchResultsText: 'No hay resultados',
  searchResultsText: 'Resultados: {{count}}',
  searchPlaceholder: 'Buscar',
  clearSearchButton: 'Borrar la búsqueda',
};
