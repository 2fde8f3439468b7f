// node tools/byHand/fonts.mjs, after an update of the font packages: writes the browser's fonts for
// all the app's languages to public/, under the one family name that the styles use. A browser
// fetches a file only when one of its letters is on the screen.
//
// Emoji come from the device. The sample has some of its own, in sample/emoji/, for machines
// without.
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, dirname, join } from 'node:path';
import { root, run } from '../support/run.mjs';
import { joinEmoji } from './joinEmoji.mjs';

const FAMILY = 'Rubik-Regular';
const EMOJI = 'twemoji.woff2';
const OWN_EMOJI = ['Apple Color Emoji', 'Segoe UI Emoji', 'Noto Color Emoji'];
const target = join(root, 'public/fonts');
const emojiTarget = join(root, 'sample/emoji');

const packageFolder = (name) =>
  dirname(createRequire(import.meta.url).resolve(`${name}/package.json`));

const noto = (script) => (weight) =>
  join(
    packageFolder(`@fontsource/noto-sans-${script}`),
    `files/noto-sans-${script}-${script}-${weight}-normal.woff2`,
  );

const rubik = (letters) => (weight, style) =>
  join(packageFolder('@fontsource/rubik'), `files/rubik-${letters}-${weight}-${style}.woff2`);

const SOURCES = [
  [noto('devanagari'), 'U+900-97F, U+1CD0-1CF9, U+20B9, U+25CC, U+A8E0-A8FF'],
  [noto('bengali'), 'U+980-9FE'],
  [rubik('arabic'), 'U+600-6FF, U+750-77F, U+8A0-8FF, U+FB50-FDFF, U+FE70-FEFC'],
  [
    rubik('latin-ext'),
    'U+100-130, U+132-151, U+154-2BA, U+1E00-1EFF, U+20A0-20AB, U+20AD-20B8, U+20BA-20C0',
  ],
  [
    rubik('latin'),
    'U+0-FF, U+131, U+152-153, U+2BB-2BC, U+2C6, U+2DA, U+2DC, U+304, U+308, U+329, U+2000-200B, U+2010-206F, U+20AC, U+2122, U+2191, U+2193, U+2212, U+2215, U+FEFF, U+FFFD',
  ],
];

const EMOJI_SIGNS =
  'U+200D, U+20E3, U+231A-23FF, U+25AA-25FE, U+2600-27BF, U+2934-2935, U+2B05-2B55, U+FE0F, U+1F000-1FAFF, U+E0020-E007F';

/**
 * The `@font-face` rules of a family. A browser combines only files of the same weight and style,
 * so each file is listed for all four. `listFiles` gives the source and the characters of each.
 */
const facesOf = (listFiles) =>
  [400, 700]
    .flatMap((weight) =>
      ['normal', 'italic'].flatMap((style) =>
        listFiles(weight, style).map(
          ([source, signs]) =>
            `@font-face { font-family: "${FAMILY}"; font-weight: ${weight}; font-style: ${style}; font-display: swap; src: ${source}; unicode-range: ${signs}; }\n`,
        ),
      ),
    )
    .join('');

async function writeSheet(sheet, faces) {
  writeFileSync(sheet, faces);
  await run('prettier', ['--write', sheet]);
}

const copyLicense = (name, folder) => {
  copyFileSync(join(packageFolder(name), 'LICENSE'), join(folder, `${basename(name)}.LICENSE`));
};

mkdirSync(target, { recursive: true });
mkdirSync(emojiTarget, { recursive: true });

await writeSheet(
  join(root, 'public/fonts.css'),
  facesOf((weight, style) =>
    SOURCES.map(([fileOf, letters]) => {
      const file = fileOf(weight, style);
      const name = basename(file);
      copyFileSync(file, join(target, name));
      return [`url(fonts/${name}) format("woff2")`, letters];
    }),
  ),
);

const ownFirst = [...OWN_EMOJI.map((name) => `local("${name}")`), `url(${EMOJI}) format("woff2")`];
await writeSheet(
  join(emojiTarget, 'emoji.css'),
  facesOf(() => [[ownFirst.join(', '), EMOJI_SIGNS]]),
);

writeFileSync(
  join(emojiTarget, EMOJI),
  joinEmoji(readFileSync(join(packageFolder('twemoji-colr-font'), EMOJI))),
);

copyLicense('twemoji-colr-font', emojiTarget);
for (const name of [
  '@fontsource/rubik',
  '@fontsource/noto-sans-devanagari',
  '@fontsource/noto-sans-bengali',
]) {
  copyLicense(name, target);
}
