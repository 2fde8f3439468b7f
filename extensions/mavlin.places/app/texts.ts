export const en = { mavlin: { places: { dealsSectionTitle: 'Deals', endsLabel: 'Ends' } } };
