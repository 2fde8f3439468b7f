/**
 * Bengali request to set the calendar address and reload.
 */
export const icalEvents = {
  noUrlMessage: 'ক্যালেন্ডারের ঠিকানা দিন এবং অ্যাপটি আবার লোড করুন।',
};
