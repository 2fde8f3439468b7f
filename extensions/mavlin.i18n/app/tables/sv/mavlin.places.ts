export const places = { dealsSectionTitle: 'Erbjudanden', endsLabel: 'Slutar' };
