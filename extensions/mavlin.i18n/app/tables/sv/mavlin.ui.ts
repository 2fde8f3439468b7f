export const ui = {
  ok: 'OK',
  share: 'Dela',
  copy: 'Kopiera',
  copied: 'Kopierat',
  loading: 'Laddar',
  options: 'Alternativ',
  playVideo: 'Spela upp videon',
  videoFailed: 'Videon går inte att spela just nu.',
  browserSettings:
    'Vad sidan får använda, som din plats, kameran eller notiser, ställer du in i webbläsaren, bredvid adressen.',
};
