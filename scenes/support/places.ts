import type { App } from './app';
import { BrowserApp } from './browserApp';

/** Texts to tap on, and other steps. */
export type Path = readonly (string | RegExp | ((app: App) => Promise<void>))[];

const logIn = (app: App) => {
  // The app checks whether she is a cashier, and gets a 404.
  app.expectError(/cashiers/);
  return app.logIn();
};

const typePin = (app: App) => app.write('Enter your PIN', '2468');

/** Long enough for several lines. */
const POST =
  'Up four times last night, and at five he laughed at the lamp. Is this what you call a morning, @noo';

/** Suggestions of members need a cursor in the text, which `write` sets on phones only. */
const mention = (app: App) =>
  app instanceof BrowserApp
    ? app.page.keyboard.type(POST)
    : app.write('Share your thoughts...', POST);

/** Paths to every kind of screen in the app. Each path starts where the one before has ended. */
export const places: Readonly<Record<string, readonly Path[]>> = {
  'what she comes for': [
    ['home'],
    ["I'm pregnant", 'the unborn child'],
    ['First trimester'],
    ['Second trimester'],
    ['THE HALFWAY SCAN'],
    ['Back', 'Back', 'my checklist'],
    ['more', /^me$/, 'language'],
  ],
  'what there is to choose from': [
    ['more', /^read$/, /^books$/],
    ['A SECOND HEARTBEAT'],
    ['more', /^read$/, /^experts$/],
    ['Amina Yusufsen'],
    ['more', 'watch & listen', /^videos$/],
    ['Breathe with the moon'],
    ['more', 'watch & listen', /^photos$/],
    ['Week 12: a kiwi'],
  ],
  'what the members write': [
    [/^community/],
    [/He has slept for two hours/],
    [/^Back$/, 'Share your thoughts...'],
    [mention, 'Noor Rahman'],
    ['Cancel', 'Save draft', 'SETTINGS', logIn],
    ['more', /^me$/, /^members$/],
    ['Search user profiles', (app) => app.write('Search', 'noor'), 'Noor Rahman'],
    ['Close', /^Filters/],
  ],
  'what she says of herself': [['more', /^me$/, /^my profile$/], [logIn, 'Anna Lind'], ['Edit']],
  'what is written to her': [
    ['more', 'messages', 'inbox'],
    ['Six wet nappies'],
    ['Back', 'Back', 'topics'],
    ['Back', 'reminders'],
    ['Set a time of reminder'],
    ['Back', 'Set a daily notification messages settings'],
  ],
  'what is near her': [
    ['more', /^near me$/, /^events$/],
    ['Map'],
    ['List', 'Yoga for big bellies'],
    ['more', /^near me$/, /^places$/],
    ['HERON LANE BIRTH CENTRE'],
    ['more', /^about us$/],
  ],
  'what others publish': [
    ['more', /^read$/, "a father's blog"],
    ['The four o’clock shift'],
    ['more', 'watch & listen', 'midwife on air'],
    ['Latching on, in four steps', 'Play the video'],
    ['more', /^near me$/, 'in our town'],
    ['Map'],
    ['List', 'First aid for babies'],
    ['more', /^near me$/, 'lullaby concerts'],
  ],
  'what she listens to': [
    ['more', 'watch & listen', /^calm sounds/],
    ['One calm minute'],
    ['Back', 'Play all episodes', /^Open the player/],
    ['Queue'],
    ['Settings', 'Sleep timer', '5 minutes', 'Settings', 'Sleep timer'],
  ],
  'what is on offer': [
    ['more', /^offers$/, /^shop$/],
    ['Hospital bag, packed'],
    ['more', /^offers$/, /^deals$/],
    ['An antenatal class that costs nothing'],
    ['Back', 'My deals'],
  ],
  'what points buy': [
    ['more', /^offers$/, /^my card$/, logIn],
    ['Back', 'partner shops', 'The Small Hours'],
    ['COLLECT'],
    ['USE PIN INSTEAD', typePin, 'CONTINUE'],
    [(app) => app.write('Receipt sum', '20'), 'CONFIRM'],
    ['CONFIRM', 'Back', 'Back', /^rewards$/, 'A pot of tea'],
    ['Back', 'Back', 'stamp cards'],
    ['FIVE SWIMS', 'STAMP CARD', 'USE PIN INSTEAD', typePin, 'CONTINUE'],
  ],
};

/** Takes the steps of a path, and waits until the screen has settled. */
export async function follow(app: App, path: Path): Promise<void> {
  for (const step of path) {
    await (typeof step === 'function' ? step(app) : app.tap(step));
  }

  await app.settles();
}
