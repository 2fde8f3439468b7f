/**
 * Spanish deal labels; 'Termina el' needs a date after it.
 */
export const places = { dealsSectionTitle: 'Ofertas', endsLabel: 'Termina el' };
