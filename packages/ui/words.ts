import { I18n } from '@mavlin/core';

/** The English texts of the kit's own components. */
export const kitTexts = {
  ok: 'OK',
  share: 'Share',
  copy: 'Copy',
  copied: 'Copied',
  loading: 'Loading',
  options: 'Options',
  usualPrice: 'Usual price',
  playVideo: 'Play the video',
  videoFailed: "The video can't be played at the moment.",
  browserSettings:
    'What this page may use, such as your position, the camera or notifications, is set in your browser, beside the address.',
};

export const translate = (word: keyof typeof kitTexts): string =>
  I18n.t(`mavlin.ui.${word}`, { defaultValue: kitTexts[word] });
