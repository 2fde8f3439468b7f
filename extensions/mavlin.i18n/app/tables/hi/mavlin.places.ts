/**
 * Titles the offers section and labels an offer's last day in Hindi.
 */
export const places = { dealsSectionTitle: 'ऑफ़र', endsLabel: 'आख़िरी दिन' };
