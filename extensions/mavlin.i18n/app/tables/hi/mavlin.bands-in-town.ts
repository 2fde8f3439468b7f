/**
 * Tells Hindi readers that events cannot be shown without the widget code.
 */
export const bandsInTown = {
  noWidgetMessage: 'विजेट का कोड नहीं है, इसलिए कार्यक्रम नहीं दिख सकते',
};
