/**
 * Short Bengali labels for general controls, plus a video failure notice.
 */
export const ui = {
  ok: 'ঠিক আছে',
  share: 'শেয়ার করুন',
  copy: 'কপি করুন',
  copied: 'কপি হয়েছে',
  loading: 'লোড হচ্ছে',
  options: 'বিকল্পসমূহ',
  playVideo: 'ভিডিও চালান',
  videoFailed: 'ভিডিওটা এখন চালানো যাচ্ছে না।',
};
