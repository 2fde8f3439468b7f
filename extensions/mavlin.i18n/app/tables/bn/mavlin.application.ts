/**
 * Bengali texts for the app's general states: errors, empty lists, lost connection, map zoom and
 * preview limits. The preview group holds wording for the preview, where notification groups can
 * be seen but not switched. The \n\n in the web preview text makes a blank line between the notice
 * and the advice to download the app.
 */
export const application = {
  errorTitle: 'একটি সমস্যা হয়েছে',
  preview: {
    unsupportedActionMessage: 'প্রিভিউতে এটি করা যায় না।',
    pushGroupsPreviewAlertTitle: 'প্রিভিউ',
    pushGroupsPreviewAlertMessage:
      'প্রিভিউতে নোটিফিকেশন কাজ করে না। আপনি গ্রুপগুলো দেখতে পারবেন, কিন্তু চালু বা বন্ধ করতে পারবেন না। চিন্তা করবেন না, আসল অ্যাপে সবকিছুই কাজ করে।',
    noContentErrorMessage: 'এখানে এখনো কিছু নেই। একটু পরে আবার দেখুন।',
  },
  emptyCollectionErrorMessage: 'এই মুহূর্তে এখানে কিছু নেই।',
  emptyListMessage: 'দেখানোর মতো কিছু পাওয়া যায়নি…',
  emptyListTitle: 'এখানে এখনো কিছু নেই',
  unexpectedErrorMessage: 'দুঃখিত, একটি সমস্যা হয়েছে।',
  tryAgainButton: 'আবার চেষ্টা করুন',
  configurationLoadErrorMessage: 'অ্যাপের সেটিংস লোড করা যায়নি।',
  networkErrorTitle: 'ইন্টারনেট নেই',
  networkErrorMessage: 'ইন্টারনেট সংযোগ পাওয়া যাচ্ছে না। আপনার নেটওয়ার্ক দেখে নিন।',
  map: 'মানচিত্র',
  zoomInButton: 'বড় করে দেখুন',
  zoomOutButton: 'ছোট করে দেখুন',
  screenUnavailableInWebMessage:
    'এই স্ক্রিনটি আপাতত ওয়েব প্রিভিউতে দেখানো যাচ্ছে না।\n\nআপনার তৈরি অ্যাপটি পুরোপুরি দেখতে Previsto অ্যাপ ডাউনলোড করুন।',
};
