export const liveUpdate = {
  newContentAlertTitle: 'محتوى جديد',
  newContentAlertMessage: 'يتوفر محتوى جديد في التطبيق. هل تودين تحميله الآن؟',
  laterButton: 'لاحقًا',
  acceptButton: 'نعم',
};
