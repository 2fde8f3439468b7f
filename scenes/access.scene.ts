import axe from 'axe-core';
import type { Scenes, Visit } from './visit';

const FINGER = 44;
const CONTROLS = ['button', 'link', 'radio', 'checkbox', 'switch', 'tab'].map((role) => `[role=${role}]`).join() + ', button, input, textarea';

/** Names, roles, contrast and order, as an automatic check sees them, and controls too small for a finger. */
async function findFaults(app: Visit): Promise<string[]> {
  await app.page.evaluate(axe.source);
  // Header and tab bar need no landmark of their own.
  const { violations } = await app.page.evaluate(() => (window as unknown as { axe: typeof axe }).axe.run({ rules: { region: { enabled: false } } }));
  const small = await app.page.locator(CONTROLS).filter({ visible: true }).evaluateAll((controls, finger) => controls
    // A link in a text is as high as its line.
    .filter((control) => getComputedStyle(control).display !== 'inline')
    .map((control) => ({ html: control.outerHTML, box: control.getBoundingClientRect() }))
    .filter(({ box }) => Math.min(box.width, box.height) < finger)
    .map(({ html, box }) => `${box.width} by ${box.height}: ${html.slice(0, 200)}`), FINGER);
  return [...violations.flatMap(({ help, nodes }) => nodes.map(({ html, any }) => `${help}: ${any[0]?.message ?? ''} ${html.slice(0, 200)}`)), ...small];
}

const walk = (theme: string) => async (app: Visit) => {
  const faults: string[] = [];
  const go = async (...path: (string | RegExp)[]) => {
    for (const entry of path) await app.tap(entry);
    await app.page.waitForTimeout(300);
    faults.push(...(await findFaults(app)).map((fault) => `${path.join(' > ')}: ${fault}`));
  };
  await app.open();
  await go('more', /^me$/, 'look', theme);
  await app.tap('Restart');
  await app.sees('Here for you, from the first weeks on');
  await go('home');
  await go("I'm pregnant", 'the unborn child');
  await go('First trimester');
  await go('Second trimester');
  await go('THE HALFWAY SCAN');
  await go('Back', 'Back', 'my checklist');
  await go('more', /^me$/, 'language');
  await go('more', /^near me$/, /^events$/);
  await go('Map');
  await go('List', 'Yoga for big bellies');
  await go('more', /^near me$/, /^places$/);
  await go('HERON LANE BIRTH CENTRE');
  await go('more', /^about us$/);
  await go('more', /^read$/, /^books$/);
  await go('A SECOND HEARTBEAT');
  await go('more', /^read$/, /^experts$/);
  await go('Amina Yusufsen');
  await go('more', /^offers$/, /^shop$/);
  await go('Hospital bag, packed');
  await go('more', 'watch & listen', /^videos$/);
  await go('Breathe with the moon');
  await go('more', 'watch & listen', /^photos$/);
  await go('Week 12: a kiwi');
  if (faults.length) throw new Error(faults.join('\n'));
};

export const scenes: Scenes = Object.fromEntries(['Sea', 'Night', 'Rose'].map((theme) => [`all can be read, named and touched: ${theme}`, walk(theme)]));
