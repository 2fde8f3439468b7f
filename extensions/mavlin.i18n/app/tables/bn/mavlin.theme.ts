export const theme = {
  themeChangedAlertTitle: 'থিম বদলেছে',
  themeChangedAlertMessage: 'আপনার বেছে নেওয়া থিমটি দেখাতে অ্যাপটি আবার চালু হবে।',
  themeChangedAlertConfirmationButton: 'আবার চালু করুন',
};
