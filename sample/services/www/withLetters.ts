const LETTERS: Readonly<Record<string, string>> = {
  hi: 'noto-sans-devanagari-devanagari',
  bn: 'noto-sans-bengali-bengali',
};

const asText = (file: Blob) =>
  new Promise((resolve) => {
    const reader = new FileReader();

    reader.onload = () => {
      resolve(reader.result);
    };

    reader.readAsDataURL(file);
  });

async function face(family: string, file: string, weight: number): Promise<string> {
  const font = await fetch(`/fonts/${file}-${weight}-normal.woff2`).catch(() => null);
  return font?.ok
    ? `@font-face { font-family: ${family}; font-weight: ${weight}; src: url(${await asText(await font.blob())}) }`
    : '';
}

/** A page in a frame can't reach the app's fonts, so it brings its letters along. */
export async function withLetters(html: string, language: string): Promise<string> {
  const own = LETTERS[language];
  const faces = await Promise.all(
    [400, 700].flatMap((weight) => [
      face('Rubik', 'rubik-latin', weight),
      ...(own ? [face('Noto', own, weight)] : []),
    ]),
  );

  return html.replace('</style>', () => `${faces.join('\n')}</style>`);
}
