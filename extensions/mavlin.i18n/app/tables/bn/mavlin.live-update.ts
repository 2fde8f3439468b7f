/**
 * Bengali prompt offering to load new content now or later.
 */
export const liveUpdate = {
  newContentAlertTitle: 'নতুন বিষয়বস্তু',
  newContentAlertMessage: 'অ্যাপে নতুন বিষয়বস্তু এসেছে। এখনই লোড করতে চান?',
  laterButton: 'পরে',
  acceptButton: 'হ্যাঁ',
};
