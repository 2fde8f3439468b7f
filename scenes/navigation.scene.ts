import type { Scenes, Visit } from './visit';

const WALK = '/?configuration=walk';
const drawerItem = (app: Visit, name: string) => app.page.getByRole('tab', { name, exact: true });

/** Presses a key, which leads to the control of that name. */
const pressTo =
  (app: Visit) =>
  async (key: string, name: string): Promise<void> => {
    await app.page.keyboard.press(key);
    await app.page.locator(`[aria-label="${name}"]:focus`).waitFor();
  };

/** The screen with that title is in front, and the one before it has gone. */
async function isAt(app: Visit, title: string): Promise<void> {
  const titles = app.page.getByText(/^Screen \d+/).filter({ visible: true });
  for (const end = Date.now() + 5_000; (await titles.allTextContents()).join() !== title;) {
    if (Date.now() > end) {
      throw new Error(
        `Expected "${title}", came ${(await titles.allTextContents()).join(' and ') || 'no screen'}`,
      );
    }
  }
}

export const scenes: Scenes = {
  'each tab stands as it was left, and goes back to its first screen when it is pressed again':
    async (app) => {
      await app.open(WALK);
      await isAt(app, 'Screen 1 of mornings');
      await app.write('Note', 'slept well');
      await app.tap('Next screen');
      await isAt(app, 'Screen 2');
      await app.tab('evenings');
      await isAt(app, 'Screen 1 of evenings');
      await app.settles();
      await app.page.mouse.move(180, 400);
      await app.page.mouse.wheel(0, 900);
      await app.tab('weeks');
      await isAt(app, 'Screen 1 of first');
      await app.tab('second');
      await app.sees('Screen 1 of second');
      await app.tap('Next screen');
      await app.picture('a screen above the top tabs');

      await app.tab('mornings');
      await isAt(app, 'Screen 2');
      await app.picture('a tab as it was left');
      await app.tab('mornings');
      await isAt(app, 'Screen 1 of mornings');
      const note = await app.find('Note').inputValue();
      if (note !== 'slept well') throw new Error(`The note "slept well" has become "${note}".`);
      await app.tab('weeks');
      await isAt(app, 'Screen 2');
      await app.back();
      await app.sees('Screen 1 of second');
      await app.tab('evenings');
      await isAt(app, 'Screen 1 of evenings');
      const top = await app
        .find('Screen 1 of evenings')
        .evaluate((title) => title.getBoundingClientRect().top);
      if (top > -500) {
        throw new Error(`The list was scrolled by 900 points and now begins at ${top}.`);
      }
    },

  'a double tap opens one screen': async (app) => {
    await app.open(WALK);
    await app.find('Next screen').dblclick();
    await isAt(app, 'Screen 2');
    await app.back();
    await isAt(app, 'Screen 1 of mornings');
  },

  'a double tap opens a folder, and nothing of what lies in it': async (app) => {
    await app.open();
    await app.tab('more');
    await app.find('read').dblclick({ delay: 60 });
    await app.settles();
    await app.page
      .getByRole('heading', { name: 'read', exact: true })
      .filter({ visible: true })
      .waitFor({ timeout: 1000 });
  },

  'modal screens lie one above the other, and all close at once': async (app) => {
    await app.open(WALK);
    await app.tap('Next screen');
    await isAt(app, 'Screen 2');
    await app.tap('Over the app');
    await isAt(app, 'Screen 3 of mornings');
    await app.picture('modal');
    await app.page.waitForTimeout(400); // a second press so soon would count as the same
    await app.tap('Over the app');
    await isAt(app, 'Screen 4 of mornings');
    await app.picture('modal over modal');
    await app.back();
    await isAt(app, 'Screen 3 of mornings');
    await app.tap('Next screen');
    await isAt(app, 'Screen 4 of mornings');
    await app.tap('Back to the start');
    await isAt(app, 'Screen 2');
  },

  'the back button of the browser goes back screen by screen, and asks before the app is left':
    async (app) => {
      await app.page.goto('about:blank');
      await app.open(WALK);
      await app.tab('evenings');
      await app.tap('Next screen');
      await isAt(app, 'Screen 2');
      await app.page.goBack();
      await isAt(app, 'Screen 1 of evenings');
      await app.page.keyboard.press('Escape');
      await isAt(app, 'Screen 1 of mornings');
      await app.page.goBack();
      await app.sees('Press the back button again to exit.');
      await app.picture('asked before leaving');
      await app.page.goBack();
      await app.page.waitForURL('about:blank');
    },

  'who presses back twice before a slow phone has answered goes back two screens, and does not leave the app':
    async (app) => {
      await app.open(WALK);
      await app.tap('Next screen');
      await isAt(app, 'Screen 2');
      await app.page.waitForTimeout(400); // a second press so soon would count as the same
      await app.tap('Next screen');
      await isAt(app, 'Screen 3');

      await app.page.evaluate(() => {
        history.go(-2);
      });

      await isAt(app, 'Screen 1 of mornings');
    },

  'one broken screen leaves the others standing': async (app) => {
    app.expectError(/broken on purpose/);
    await app.open(WALK);
    await app.tab('faults');
    await app.sees('Unexpected error occurred.');
    await app.picture('a broken screen');
    await app.tab('evenings');
    await isAt(app, 'Screen 1 of evenings');
    await app.tab('faults');
    await app.page.waitForTimeout(500);
    await app.tap('TRY AGAIN');
    await isAt(app, 'Screen 1 of faults');
  },

  'the drawer shows where one is and leads everywhere': async (app) => {
    await app.open(`${WALK}&layout=drawer`);
    await app.tap('Menu');
    await app.picture('drawer');
    await drawerItem(app, 'evenings').click();
    await isAt(app, 'Screen 1 of evenings');
    await app.tap('Next screen');
    await isAt(app, 'Screen 2');
    await app.back();
    await app.tap('Menu');
    await drawerItem(app, 'evenings').and(app.page.locator('[aria-selected=true]')).click();
    await app.tap('Next screen');
    await isAt(app, 'Screen 2');
  },

  'the Tab key leads from the top tabs into the one in front': async (app) => {
    await app.open(WALK);
    await app.tab('weeks');
    await app.page.getByRole('tab', { name: 'third' }).focus();
    await app.page.keyboard.press('Space');
    await app.sees('Screen 1 of third');
    await app.page.keyboard.press('Tab');
    await pressTo(app)('Tab', 'Note');
    await app.page
      .getByRole('main')
      .filter({ hasText: 'Screen 1 of third' })
      .locator(':focus')
      .waitFor();
  },

  'the drawer can be used by keyboard alone': async (app) => {
    const press = pressTo(app);
    await app.open(`${WALK}&layout=drawer`);
    await press('Tab', 'Menu');
    await press('Enter', 'mornings');
    await press('Escape', 'Menu');
    await press('Enter', 'mornings');
    await press('Tab', 'evenings');
    await app.page.keyboard.press('Enter');
    await isAt(app, 'Screen 1 of evenings');
    await app.find('Menu').focus();
    await press('Enter', 'evenings');
  },

  ...Object.fromEntries(
    ['tabs', 'drawer', 'list', 'grid'].map((layout) => [
      `a hidden shortcut is gone: ${layout}`,
      async (app: Visit) => {
        await app.open(`${WALK}&layout=${layout}`);
        if (layout === 'drawer') await app.tap('Menu');
        await app.sees('evenings');
        await app.tap('hide evenings');
        await app.page.getByText('evenings', { exact: true }).waitFor({ state: 'detached' });
        await app.sees('nights');
        await app.picture(`without the hidden shortcut, ${layout}`);
      },
    ]),
  ),

  ...Object.fromEntries(
    ['tabs', 'drawer', 'none', 'grid'].map((layout) => [
      `an app without entries says so: ${layout}`,
      async (app: Visit) => {
        await app.open(`${WALK}&layout=${layout}&empty`);
        await app.sees(
          layout === 'none'
            ? 'Nothing here yet. Please look again a little later.'
            : "Sorry, this app doesn't have any screens to open.",
        );
      },
    ]),
  ),

  'a folder as the main layout: its children lie above it': async (app) => {
    await app.open(`${WALK}&layout=list`);
    await app.page.getByText('evenings', { exact: true }).click();
    await isAt(app, 'Screen 1 of evenings');
    await app.picture('opened from a folder');
    await app.back();
    await app.sees('weeks');
  },
};
