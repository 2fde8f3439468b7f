/**
 * Holds short Hindi labels for common controls; copied confirms what copy did.
 */
export const ui = {
  ok: 'ठीक है',
  share: 'शेयर करें',
  copy: 'कॉपी करें',
  copied: 'कॉपी हो गया',
  loading: 'लोड हो रहा है',
  options: 'विकल्प',
  playVideo: 'वीडियो चलाएँ',
  videoFailed: 'वीडियो अभी नहीं चल रहा।',
};
