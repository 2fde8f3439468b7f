export const en = { mavlin: { places: { dealsSectionTitle: 'Deals', endsLabel: 'Ends' } } };

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.places': typeof en.mavlin.places;
  }
}
