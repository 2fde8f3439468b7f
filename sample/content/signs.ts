/*
 * Ties each sign that a text may warn of to an answer and to the page that backs it. `Sign` is the
 * shape of an entry, `signs` is the list, and `SignId` comes from its keys, so a language can give
 * words for a new entry without a second list of names. The list is plain data: `signs.test.ts`
 * looks up an entry by its key and compares its answer with what a text says. Only a type is
 * imported from the sources, which is gone at run time, so using this list doesn't load the list
 * of pages.
 */
import type { SourceId } from './sources';

/**
 * What a sign asks for, the quickest first:
 *
 * - `emergency`: call the emergency number
 * - `hospital`: go there straight away
 * - `now`: call the ward, a midwife or a doctor, day or night
 * - `today`, `this week`: call them by then
 */
export type Answer = 'emergency' | 'hospital' | 'now' | 'today' | 'this week';

/**
 * An entry has room for one exception, whose answer is shared by all the ids in it: 'has strong
 * pain in her tummy' asks for `now`, but for `emergency` in 2002, 2005, 2007 and 2608. A third
 * answer needs a sign of its own, as the same pain in the first three months has. The ids are
 * plain strings that the compiler doesn't compare with the texts, so a mistyped one leaves the
 * usual answer in force. `in` has to be readonly, because `as const` makes the lists below
 * readonly too.
 */
export interface Sign {
  /**
   * The tests compare this for equality with the first answer of a sentence, so a quicker answer
   * contradicts it as much as a slower one: with a bad headache, which asks for `now`, both
   * `hospital` and `today` fail. Whoever changes it has to change the texts that name the sign in
   * every language, apart from those listed in `except`. The order of `Answer` is there for
   * readers only; nothing here ranks one answer above another.
   */
  asksFor: Answer;
  /** Some texts mean something else by the same words: their ids, and what it asks for there. */
  except?: { asksFor: Answer; in: readonly string[] };
  /**
   * Required, so no sign can be added without a page behind it, and a key that `sources` doesn't
   * have fails to compile. There is one page for the whole entry, which also has to cover the
   * answer in `except`. Several signs may share a page: 'kent-bleeding' stands behind both a
   * soaked pad and a clot of three centimetres, though they ask for different answers. Whether the
   * page really says so isn't compared by any code here; that remains to be read.
   */
  source: SourceId;
}

/**
 * One sign, one answer: `signs.test.ts` holds every text in every language against this list. By
 * which words a language names a sign, stands in its own `signs.ts`. Where one sign contains
 * another ("short of breath on the stairs"), the more exact one comes first.
 */
export const signs = {
  // A baby

  'stops breathing': { asksFor: 'emergency', source: 'nhs-ill-baby' },
  'is choking': { asksFor: 'emergency', source: 'nhs-choking' },
  'has blue lips': {
    asksFor: 'emergency',
    source: 'nhs-ill-baby',
  },
  "is floppy, or can't be woken": {
    asksFor: 'emergency',
    source: 'nhs-ill-baby',
  },
  'is yellow and hardly feeds': { asksFor: 'emergency', source: 'leicestershire-jaundice' },
  "has spots that don't fade under a glass": {
    asksFor: 'emergency',
    source: 'nhs-ill-baby',
  },
  'has swallowed tablets or poison': { asksFor: 'emergency', source: 'nhs-poisoning' },
  'has swallowed a battery or a magnet': { asksFor: 'hospital', source: 'nhs-poisoning' },
  'has a burn': { asksFor: 'hospital', source: 'nhs-burns' },
  'has been shaken': { asksFor: 'hospital', source: 'brighton-crying' },
  'has hit their head and is very sleepy, or loses fluid': {
    asksFor: 'emergency',
    source: 'nhs-head-injury',
  },
  'has hit their head': { asksFor: 'hospital', source: 'nhs-head-injury' },
  "won't feed": { asksFor: 'now', source: 'nhs-ill-baby' },
  'falls asleep at each feed': { asksFor: 'today', source: 'barking-breastfeeding' },
  'is never full': { asksFor: 'today', source: 'barking-breastfeeding' },
  'loses weight': { asksFor: 'today', source: 'barking-breastfeeding' },
  'has had no wet nappy for eight hours': { asksFor: 'now', source: 'frimley-child-fever' },
  'has too few wet nappies': { asksFor: 'today', source: 'nct-nappies' },
  'vomits green': { asksFor: 'hospital', source: 'nhs-vomiting' },
  'has blood in their poo': { asksFor: 'now', source: 'nhs-ill-baby' },
  'has pale poo': { asksFor: 'now', source: 'north-tees-jaundice' },
  'is yellow, and more so each day': { asksFor: 'now', source: 'north-tees-jaundice' },
  'has black poo on the fifth day': { asksFor: 'today', source: 'nct-nappies' },
  'has orange dust in the nappy': { asksFor: 'today', source: 'nct-nappies' },
  'has watery poo again and again': { asksFor: 'today', source: 'nct-nappies' },
  'is yellow on the first day': { asksFor: 'now', source: 'north-tees-jaundice' },
  'has blisters or open sores': { asksFor: 'now', source: 'hse-neonatal-herpes' },
  "bleeds from the cord, and it doesn't stop": { asksFor: 'now', source: 'awhonn-cord' },
  'has a red or smelly cord': { asksFor: 'today', source: 'awhonn-cord' },
  'cries in a new way': { asksFor: 'now', source: 'nhs-ill-baby' },
  'is older than three months and has 39 °C': { asksFor: 'now', source: 'frimley-child-fever' },
  'is colder than 36 °C': { asksFor: 'now', source: 'nhs-ill-baby' },

  // A woman who is pregnant, or has had a baby

  'soaks a large pad within an hour': { asksFor: 'emergency', source: 'kent-bleeding' },
  'passes a clot as big as a plum': { asksFor: 'emergency', source: 'kent-bleeding' },
  'passes a clot of three centimetres': { asksFor: 'now', source: 'kent-bleeding' },
  'bleeds heavily': { asksFor: 'now', source: 'kent-bleeding' },
  'coughs up blood': { asksFor: 'emergency', source: 'nhs-lung-clot' },
  'vomits blood': { asksFor: 'now', source: 'nhs-morning-sickness' },
  'has chest pain': { asksFor: 'emergency', source: 'cdc-warning-signs' },
  'gets out of breath on the stairs': { asksFor: 'now', source: 'cdc-warning-signs' },
  'struggles to breathe': { asksFor: 'emergency', source: 'cdc-warning-signs' },
  'feels faint when she stands up': { asksFor: 'now', source: 'nhs-morning-sickness' },
  'faints, or nearly': { asksFor: 'emergency', source: 'cdc-warning-signs' },
  'has a racing heart, or is dizzy again and again': {
    asksFor: 'now',
    source: 'cdc-warning-signs',
  },
  'has a drooping face, a weak arm or slurred speech': {
    asksFor: 'emergency',
    source: 'nhs-stroke',
  },
  'has a fit': { asksFor: 'emergency', source: 'nhs-pre-eclampsia' },
  'has a temperature of 38 °C': { asksFor: 'now', source: 'cdc-warning-signs' },
  'feels very ill': { asksFor: 'now', source: 'nhs-pre-eclampsia' },
  'feels ill': { asksFor: 'today', source: 'nhs-wales-food' },
  'has a bad headache': { asksFor: 'now', source: 'nhs-pre-eclampsia' },
  'sees spots': { asksFor: 'now', source: 'nhs-pre-eclampsia' },
  'has a face that swells': { asksFor: 'now', source: 'nhs-pre-eclampsia' },
  'has pain below her ribs': { asksFor: 'now', source: 'nhs-pre-eclampsia' },
  'has a blood pressure of 160/110': { asksFor: 'now', source: 'nhs-pre-eclampsia' },
  'has a blood pressure of 140/90': { asksFor: 'today', source: 'nhs-pre-eclampsia' },
  'has one painful or swollen leg': { asksFor: 'now', source: 'cdc-warning-signs' },
  'has yellow eyes': { asksFor: 'now', source: 'nhs-jaundice' },
  'has dark pee, or hardly any': { asksFor: 'today', source: 'nhs-morning-sickness' },
  "can't pee, or is numb between her legs": {
    asksFor: 'hospital',
    source: 'royal-free-cauda-equina',
  },
  // With a fever, with pain in her back or after a birth it can't wait for the morning.
  'feels burning when she pees': {
    asksFor: 'today',
    except: { asksFor: 'now', in: ['2102', '2301', '2503'] },
    source: 'nhs-urine-infection',
  },
  'has a hot, hard breast': { asksFor: 'today', source: 'abm-mastitis' },
  'has a lump or pus in her breast': { asksFor: 'today', source: 'abm-mastitis' },
  'has an infected nipple': { asksFor: 'today', source: 'abm-mastitis' },
  "can't keep a drink down": { asksFor: 'today', source: 'nhs-morning-sickness' },
  'is losing weight while she vomits': { asksFor: 'today', source: 'nhs-morning-sickness' },
  'has a tummy ache while she vomits': { asksFor: 'today', source: 'nhs-morning-sickness' },
  'has a bulge that hurts or bleeds': { asksFor: 'today', source: 'borders-prolapse' },
  'has a wound that turns red or opens': { asksFor: 'now', source: 'guys-caesarean' },
  'has been near chickenpox': { asksFor: 'today', source: 'nhs-chickenpox' },
  'has blisters herself': { asksFor: 'today', source: 'nhs-itching' },
  "takes a medicine that she hasn't asked about": { asksFor: 'today', source: 'nhs-medicines' },
  'wants to stop drinking or taking drugs': { asksFor: 'today', source: 'leeds-alcohol' },
  'is very pale, or always cold': { asksFor: 'this week', source: 'nhs-iron' },
  'leaks a little poo or wind': { asksFor: 'this week', source: 'hse-weak-pelvic-floor' },

  // Her pregnancy

  // Early on it can be a pregnancy outside the womb.
  'has strong pain in her tummy in the first three months': {
    asksFor: 'emergency',
    source: 'chelsea-early-bleeding',
  },
  'has strong pain in her tummy': {
    asksFor: 'now',
    except: { asksFor: 'emergency', in: ['2002', '2005', '2007', '2608'] },
    source: 'chelsea-early-bleeding',
  },
  'has pain in her tummy without a break': { asksFor: 'now', source: 'cdc-warning-signs' },
  'has more pain in her tummy every day': { asksFor: 'now', source: 'cdc-warning-signs' },
  'has pain in the tip of her shoulder': {
    asksFor: 'emergency',
    source: 'chelsea-early-bleeding',
  },
  'has a tummy that keeps tightening early': { asksFor: 'now', source: 'chester-labour' },
  'has cramps or a new backache early': { asksFor: 'now', source: 'chester-labour' },
  'is in labour before week 37': { asksFor: 'now', source: 'chester-labour' },
  'sees or feels the cord': { asksFor: 'emergency', source: 'rcog-breech' },
  "needs to push and can't get to the hospital": {
    asksFor: 'emergency',
    source: 'chester-labour',
  },
  'has felt no movement by week 24': { asksFor: 'today', source: 'karolinska-movements' },
  'has itching hands and feet': { asksFor: 'today', source: 'nhs-itching' },
  'loses fluid': { asksFor: 'now', source: 'cdc-warning-signs' },
  'feels her baby move less': { asksFor: 'now', source: 'birmingham-movements' },
  'has fallen or been hit on her tummy': { asksFor: 'now', source: 'nhs-rhesus' },

  // What she feels, and what is done to her

  'thinks of harming herself or her baby': {
    asksFor: 'emergency',
    source: 'east-midlands-red-flags',
  },
  'has taken too many tablets, or hurt herself': {
    asksFor: 'emergency',
    source: 'nhs-poisoning',
  },
  "hears voices, or sees what others don't": {
    asksFor: 'emergency',
    source: 'app-psychosis',
  },
  'thinks that others are better off without her': {
    asksFor: 'now',
    source: 'east-midlands-red-flags',
  },
  'feels nothing for her baby': { asksFor: 'now', source: 'east-midlands-red-flags' },
  'no longer wants to live': { asksFor: 'now', source: 'east-midlands-red-flags' },
  'has panic attacks, or hardly sleeps': { asksFor: 'today', source: 'london-fear-of-birth' },
  'finds no pleasure in anything, or no sleep': {
    asksFor: 'this week',
    source: 'mental-health-alliance',
  },
  'is in danger': { asksFor: 'emergency', source: 'nhs-domestic-abuse' },
  'has been choked': { asksFor: 'hospital', source: 'ifas-strangulation' },
  'has been forced to have sex': { asksFor: 'today', source: 'nhs-sexual-assault' },

  // Last, since many of the others contain it

  'bleeds a little in the first three months': {
    asksFor: 'today',
    source: 'chelsea-early-bleeding',
  },
  'bleeds while she is pregnant': { asksFor: 'now', source: 'cdc-warning-signs' },
  "has something else that can't wait": {
    asksFor: 'emergency',
    source: 'cdc-warning-signs',
  },
} as const satisfies Readonly<Record<string, Sign>>;

/**
 * The exact keys, since `satisfies` checks the entries without widening them. Were `signs`
 * annotated as a record of strings instead, this would be plain `string`, and a misspelt sign
 * would compile. After a key is renamed, the compiler points to each `SignWords` that still uses
 * the old one. A key is also part of a sentence: the tests print it after "whoever", as in
 * "whoever has a bad headache", so it should begin with a verb in the third person.
 */
export type SignId = keyof typeof signs;

/** By which words a language says all this. A sign needs them once a text there names it. */
export interface SignWords {
  /**
   * A language has to give words for all five answers, even for one that its texts don't use yet.
   * A sixth member of `Answer` would therefore stop each language from compiling until it has a
   * pattern for it. It would also count as urgent in `signs.test.ts`, where `canWait` names just
   * `today` and `this week`, so an answer that can wait has to be added there as well.
   */
  answers: Readonly<Record<Answer, RegExp>>;
  /**
   * Partial, so a language can grow text by text, but whoever looks up a sign has to reckon with
   * `undefined`. The compiler says nothing about a sign without words; the tests do. In English,
   * advice in which no sign is recognised is reported. In another language, the sign is reported
   * as missing from the text, and the message leaves open whether the warning or the pattern is
   * lacking. Each pattern is one shared object: with a `g` or `y` flag, `test` and `exec` would
   * start the next text where they stopped in the last one.
   */
  signs: Readonly<Partial<Record<SignId, RegExp>>>;
}
