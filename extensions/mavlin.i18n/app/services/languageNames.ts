/** Each language by its English name and its own. The configuration may offer any of them, also one that the app has no texts for. */
export const languageNames: Readonly<Record<string, readonly [english: string, native?: string]>> = {
  af: ['Afrikaans', 'Afrikaans'], ar: ['Arabic', 'العربية'], az: ['Azeri (Latin)', 'Azərbaycanca'], be: ['Belarusian', 'Беларуская'],
  bg: ['Bulgarian', 'Български'], bm: ['Bambara', 'Bamanankan'], bn: ['Bengali', 'বাংলা'], bo: ['Tibetan', 'བོད་ཡིག'], br: ['Breton', 'Brezhoneg'],
  bs: ['Bosnian', 'Bosanski'], ca: ['Catalan', 'Català'], cs: ['Czech', 'Čeština'], cv: ['Chuvash', 'Чӑвашла'], cy: ['Welsh', 'Cymraeg'],
  da: ['Danish', 'Dansk'], de: ['German', 'Deutsch'], dv: ['Divehi', 'ދިވެހި'], el: ['Greek', 'Ελληνικά'], en: ['English (United States)', 'English'],
  eo: ['Esperanto', 'Esperanto'], es: ['Spanish', 'Español'], et: ['Estonian', 'Eesti'], eu: ['Basque', 'Euskara'], fa: ['Farsi', 'فارسی'],
  fi: ['Finnish', 'Suomi'], fo: ['Faroese', 'Føroyskt'], fr: ['French', 'Français'], fy: ['Frisian', 'Frysk'], gd: ['Scottish Gaelic', 'Gàidhlig'],
  gl: ['Galician', 'Galego'], gom: ['Konkani'], gu: ['Gujarati', 'ગુજરાતી'], he: ['Hebrew', 'עברית'], hi: ['Hindi', 'हिन्दी'], hr: ['Croatian', 'Hrvatski'],
  hu: ['Hungarian', 'Magyar'], hy: ['Armenian', 'Հայերեն'], id: ['Indonesian', 'Bahasa Indonesia'], is: ['Icelandic', 'Íslenska'],
  it: ['Italian', 'Italiano'], ja: ['Japanese', '日本語'], jv: ['Javanese', 'Basa Jawa'], ka: ['Georgian', 'ქართული'], kk: ['Kazakh', 'Қазақша'],
  km: ['Cambodian', 'ខ្មែរ'], kn: ['Kannada', 'ಕನ್ನಡ'], ko: ['Korean', '한국어'], ky: ['Kyrgyz', 'Кыргызча'], lb: ['Luxembourgish', 'Lëtzebuergesch'],
  lo: ['Lao', 'ລາວ'], lt: ['Lithuanian', 'Lietuvių'], lv: ['Latvian', 'Latviešu'], me: ['Montenegrin'], mi: ['Maori', 'Te reo Māori'],
  mk: ['Macedonian', 'Македонски'], ml: ['Malayalam', 'മലയാളം'], mn: ['Mongolian', 'Монгол'], mr: ['Marathi', 'मराठी'], ms: ['Malay', 'Bahasa Melayu'],
  mt: ['Maltese', 'Malti'], my: ['Burmese', 'မြန်မာ'], nb: ['Norwegian', 'Norsk bokmål'], ne: ['Nepalese', 'नेपाली'], nl: ['Dutch', 'Nederlands'],
  nn: ['Nynorsk', 'Norsk nynorsk'], pa: ['Punjabi', 'ਪੰਜਾਬੀ'], pl: ['Polish', 'Polski'], pt: ['Portuguese', 'Português'], ro: ['Romanian', 'Română'],
  ru: ['Russian', 'Русский'], sd: ['Sindhi', 'سنڌي'], se: ['Sami (Northern)', 'Davvisámegiella'], si: ['Sinhalese', 'සිංහල'], sk: ['Slovak', 'Slovenčina'],
  sl: ['Slovenian', 'Slovenščina'], sq: ['Albanian', 'Shqip'], sr: ['Serbian (Latin)', 'Srpski'], ss: ['siSwati', 'SiSwati'], sv: ['Swedish', 'Svenska'],
  sw: ['Swahili', 'Kiswahili'], ta: ['Tamil', 'தமிழ்'], te: ['Telugu', 'తెలుగు'], tet: ['Tetun Dili (East Timor)'], tg: ['Tajik', 'Тоҷикӣ'],
  th: ['Thai', 'ไทย'], tl: ['Tagalog', 'Tagalog'], tlh: ['Klingon'], tr: ['Turkish', 'Türkçe'], tzl: ['Talossan'], tzm: ['Central Atlas Tamazight'],
  ug: ['Uyghur', 'ئۇيغۇرچە'], uk: ['Ukrainian', 'Українська'], ur: ['Urdu', 'اردو'], uz: ['Uzbek (Latin)', 'Oʻzbekcha'], vi: ['Vietnamese', 'Tiếng Việt'],
  'x-pseudo': ['Pseudo'], yo: ['Yoruba (Nigeria)', 'Yorùbá'], zh: ['Chinese', '中文'],
};

const places: Readonly<Record<string, string>> = {
  am: 'Armenia', at: 'Austria', au: 'Australia', be: 'Belgium', br: 'Brazil', ca: 'Canada', ch: 'Switzerland', cn: 'China', cyrl: 'Cyrillic',
  do: 'Dominican Republic', dz: 'Algeria', gb: 'United Kingdom', hk: 'Hong Kong', ie: 'Ireland', il: 'Israel', in: 'India', kw: 'Kuwait',
  latn: 'Latin', ly: 'Libya', ma: 'Morocco', my: 'Malaysia', nz: 'New Zealand', ph: 'Philippines', sa: 'Saudi Arabia', tn: 'Tunisia',
  tw: 'Taiwan', us: 'United States',
};

/** "Swedish", "Portuguese (Brazil)"; a code that nobody has named stands for itself. */
export function resolveLanguageNamePerLocale(code: string): string {
  const [language = '', place] = code.split('-');
  const [name] = languageNames[code] ?? languageNames[language] ?? [code];
  return place && !languageNames[code] ? `${name.replace(/ \(.*/, '')} (${places[place] ?? place})` : name;
}

export const resolveNativeName = (code: string): string | undefined => languageNames[code.split('-')[0] ?? '']?.[1];
