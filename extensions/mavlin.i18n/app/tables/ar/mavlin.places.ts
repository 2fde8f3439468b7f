/**
 * Arabic deal labels; 'تنتهي في' reads on into an end date.
 */
export const places = { dealsSectionTitle: 'العروض', endsLabel: 'تنتهي في' };
