/** How the letters of Hindi and Bengali sound, for those who type them in Latin ones. */
const LATIN_LETTERS = `
  क k ख k ग g घ g ङ n च c छ c ज j झ j ञ n ट t ठ t ड d ढ d ण n त t थ t द d ध d न n
  प p फ f ब b भ b म m य y र r ल l व v श s ष s स s ह h
  अ a आ a इ i ई i उ u ऊ u ऋ ri ए e ऐ e ऑ o ओ o औ o
  ा a ि i ी i ु u ू u ृ ri ं n ॅ e े e ै e ॉ o ो o ौ o
  ক k খ k গ g ঘ g ঙ n চ c ছ c জ j ঝ j ঞ n ট t ঠ t ড d ঢ d ণ n ত t থ t দ d ধ d ন n
  প p ফ f ব b ভ b ম m য j র r ল l শ s ষ s স s হ h ৎ t ং n
  অ o আ a ই i ঈ i উ u ঊ u ঋ ri এ e ঐ oi ও o ঔ ou
  া a ি i ী i ু u ূ u ৃ ri ে e ৈ oi ো o ৌ ou`;

const latin = new Map(
  [...LATIN_LETTERS.matchAll(/(\S+) (\S+)/g)].map(([, letter, sound]) => [letter!, sound!]),
);

/** A word of any script in the Latin letters that come nearest to how it is spoken. */
const inLatinLetters = (word: string): string =>
  word
    // Between two consonants without a sign stands a short vowel.
    .replace(/[क-ह](?=[क-ह])/g, '$&a')
    .replace(/[ক-হ](?=[ক-হ])/g, '$&o')
    // Some Bengali letters sound otherwise after a vowel, or below another letter.
    .replace(/(?<=[^্])ড/g, 'r')
    .replace(/(?<=[^্])য/g, 'y')
    .replace(/্[যব]/g, '')
    .replace(/[^a-z]/g, (letter) => latin.get(letter) ?? '');

const simplify = (word: string): string =>
  inLatinLetters(word)
    .replace(/ph/g, 'f')
    .replace(/ck/g, 'k')
    .replace(/(?<=[b-df-hj-np-tv-z])h/g, '')
    .replace(/ee/g, 'i')
    .replace(/oo/g, 'u')
    .replace(/(.)\1+/g, '$1');

const sounds = new Map<string, string>();

/** Words that are written differently and sound the same have the same sound. */
export function soundOf(word: string): string {
  const known = sounds.get(word);
  if (known !== undefined) return known;

  const sound = simplify(word);
  sounds.set(word, sound);
  return sound;
}

const VOWELS = 'aeiouy';

/** Letters that are easily taken for each other. */
const SIMILAR = [VOWELS, 'bfpvw', 'ckqx', 'csxz', 'gjz', 'dt', 'dr', 'mn'];

const VOWEL_COST = 0.25;
const SIMILAR_COST = 0.5;

/** What an added or missing letter counts. In Hindi an "n" is often but a nasal vowel. */
function costOf(letter: string): number {
  if (VOWELS.includes(letter)) return VOWEL_COST;
  return letter === 'n' ? SIMILAR_COST : 1;
}

function costOfChange(from: string, to: string): number {
  if (from === to) return 0;
  if (VOWELS.includes(from) && VOWELS.includes(to)) return VOWEL_COST;
  return SIMILAR.some((group) => group.includes(from) && group.includes(to)) ? SIMILAR_COST : 1;
}

/** How much has to be changed in one sound to make the other: vowels count less than consonants. */
export function differenceOf(one: string, other: string): number {
  let row = [0];
  for (const letter of other) row.push(row.at(-1)! + costOf(letter));

  let before = row;
  [...one].forEach((letter, i) => {
    const next = [row[0]! + costOf(letter)];
    [...other].forEach((otherLetter, j) => {
      const isSwapped = i > 0 && j > 0 && letter === other[j - 1] && one[i - 1] === otherLetter;
      next.push(
        Math.min(
          row[j + 1]! + costOf(letter),
          next[j]! + costOf(otherLetter),
          row[j]! + costOfChange(letter, otherLetter),
          isSwapped ? before[j - 1]! + SIMILAR_COST : Infinity,
        ),
      );
    });
    before = row;
    row = next;
  });

  return row.at(-1)!;
}
