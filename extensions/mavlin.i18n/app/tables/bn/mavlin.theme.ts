/**
 * Bengali theme texts. The keys under titles must keep their spelling; the values are what is
 * translated.
 */
export const theme = {
  titles: { Brisane: 'বালি', BrisaneBleu: 'সমুদ্র', BrisaneNoir: 'রাত', BrisaneRose: 'গোলাপ' },
  themeChangedAlertTitle: 'থিম বদলেছে',
  themeChangedAlertMessage: 'আপনার বেছে নেওয়া থিমটি দেখাতে অ্যাপটি আবার চালু হবে।',
  themeChangedAlertConfirmationButton: 'আবার চালু করুন',
};
