/**
 * Bengali deal labels; endsLabel is a noun phrase, 'last day'.
 */
export const places = { dealsSectionTitle: 'অফার', endsLabel: 'শেষ দিন' };
