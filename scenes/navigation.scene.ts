import { expect, type Page } from '@playwright/test';
import { find } from './support/page';
import { inBrowser, test } from './support/test';

const WALK = '/?configuration=walk';
const drawerItem = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** Presses a key, and expects the focus on the control of that name. */
const pressTo =
  (page: Page) =>
  async (key: string, name: string): Promise<void> => {
    await page.keyboard.press(key);
    await page.locator(`[aria-label="${name}"]:focus`).waitFor();
  };

/** Waits until the screen with that title is the only visible one. */
async function isAt(page: Page, title: string): Promise<void> {
  const titles = page.getByText(/^Screen \d+/).filter({ visible: true });
  for (const end = Date.now() + 5_000; (await titles.allTextContents()).join() !== title;) {
    if (Date.now() > end) {
      throw new Error(
        `Expected "${title}", came ${(await titles.allTextContents()).join(' and ') || 'no screen'}`,
      );
    }
  }
}

test(
  'each tab stands as it was left, and goes back to its first screen when it is pressed again',
  inBrowser,
  async ({ app, page }) => {
    await app.open(WALK);
    await isAt(page, 'Screen 1 of mornings');
    await app.write('Note', 'slept well');
    await app.tap('Next screen');
    await isAt(page, 'Screen 2');
    await app.tab('evenings');
    await isAt(page, 'Screen 1 of evenings');
    await app.settles();
    await page.mouse.move(180, 400);
    await page.mouse.wheel(0, 900);
    await app.tab('weeks');
    await isAt(page, 'Screen 1 of first');
    await app.tab('second');
    await app.sees('Screen 1 of second');
    await app.tap('Next screen');
    await app.picture('a screen above the top tabs');

    await app.tab('mornings');
    await isAt(page, 'Screen 2');
    await app.picture('a tab as it was left');
    await app.tab('mornings');
    await isAt(page, 'Screen 1 of mornings');
    const note = await find(page, 'Note').inputValue();
    if (note !== 'slept well') throw new Error(`The note "slept well" has become "${note}".`);
    await app.tab('weeks');
    await isAt(page, 'Screen 2');
    await app.back();
    await app.sees('Screen 1 of second');
    await app.tab('evenings');
    await isAt(page, 'Screen 1 of evenings');
    const top = await find(page, 'Screen 1 of evenings').evaluate(
      (title) => title.getBoundingClientRect().top,
    );
    if (top > -500) {
      throw new Error(`The list was scrolled by 900 points and now begins at ${top}.`);
    }
  },
);

test('a double tap opens one screen', inBrowser, async ({ app, page }) => {
  await app.open(WALK);
  await find(page, 'Next screen').dblclick();
  await isAt(page, 'Screen 2');
  await app.back();
  await isAt(page, 'Screen 1 of mornings');
});

test(
  'a double tap opens a folder, and nothing of what lies in it',
  inBrowser,
  async ({ app, page }) => {
    await app.open();
    await app.tab('more');
    await app.tapTwice('read');
    await app.settles();
    await page
      .getByRole('heading', { name: 'read', exact: true })
      .filter({ visible: true })
      .waitFor({ timeout: 1000 });
  },
);

test(
  'modal screens lie one above the other, and all close at once',
  inBrowser,
  async ({ app, page }) => {
    await app.open(WALK);
    await app.tap('Next screen');
    await isAt(page, 'Screen 2');
    await app.tap('Over the app');
    await isAt(page, 'Screen 3 of mornings');
    await app.picture('modal');
    await page.waitForTimeout(400); // the app ignores a second tap within 400 ms
    await app.tap('Over the app');
    await isAt(page, 'Screen 4 of mornings');
    await app.picture('modal over modal');
    await app.back();
    await isAt(page, 'Screen 3 of mornings');
    await app.tap('Next screen');
    await isAt(page, 'Screen 4 of mornings');
    await app.tap('Back to the start');
    await isAt(page, 'Screen 2');
  },
);

test(
  'the back button of the browser goes back screen by screen, and asks before the app is left',
  inBrowser,
  async ({ app, page }) => {
    await page.goto('about:blank');
    await app.open(WALK);
    await app.tab('evenings');
    await app.tap('Next screen');
    await isAt(page, 'Screen 2');
    await app.goBack();
    await isAt(page, 'Screen 1 of evenings');
    await page.keyboard.press('Escape');
    await isAt(page, 'Screen 1 of mornings');
    await app.goBack();
    await app.sees('Press the back button again to exit.');
    await app.picture('asked before leaving');
    await app.goBack();
    await page.waitForURL('about:blank');
  },
);

test(
  'the back button also leaves a tab that a link has opened',
  inBrowser,
  async ({ app, page }) => {
    await app.open(WALK);
    const opened = page.waitForEvent('popup');
    await page.evaluate(() => {
      window.open(window.location.href);
    });

    const tab = await opened;
    await isAt(tab, 'Screen 1 of mornings');
    await tab.goBack();
    await find(tab, 'Press the back button again to exit.').waitFor();
    await tab.goBack();
    // The browser closes the tab at the next press, since nothing lies before its first entry.
    await tab.waitForFunction(() => history.state === null);
  },
);

test(
  'pressing back twice on a slow phone goes back two screens, and does not leave the app',
  inBrowser,
  async ({ app, page }) => {
    await app.open(WALK);
    await app.tap('Next screen');
    await isAt(page, 'Screen 2');
    await page.waitForTimeout(400); // the app ignores a second tap within 400 ms
    await app.tap('Next screen');
    await isAt(page, 'Screen 3');

    await page.evaluate(() => {
      history.go(-2);
    });

    await isAt(page, 'Screen 1 of mornings');
  },
);

test(
  'each tap adds an entry to the history, since browsers skip those that were added without a tap',
  inBrowser,
  async ({ app, page }) => {
    await app.open(WALK);
    const entries = await page.evaluate(() => history.length);
    await app.tap('Next screen');
    await isAt(page, 'Screen 2');
    expect(await page.evaluate(() => history.length)).toBe(entries + 1);
  },
);

test('a broken screen does not affect the others', inBrowser, async ({ app, page }) => {
  app.expectError(/broken on purpose/);
  await app.open(WALK);
  await app.tab('faults');
  await app.sees('Unexpected error occurred.');
  await app.picture('a broken screen');
  await app.tab('evenings');
  await isAt(page, 'Screen 1 of evenings');
  await app.tab('faults');
  await page.waitForTimeout(500);
  await app.tap('TRY AGAIN');
  await isAt(page, 'Screen 1 of faults');
});

test('the drawer shows where one is and leads everywhere', inBrowser, async ({ app, page }) => {
  await app.open(`${WALK}&layout=drawer`);
  await app.tap('Menu');
  await app.picture('drawer');
  await drawerItem(page, 'evenings').click();
  await isAt(page, 'Screen 1 of evenings');
  await app.tap('Next screen');
  await isAt(page, 'Screen 2');
  await app.back();
  await app.tap('Menu');
  await drawerItem(page, 'evenings').and(page.locator('[aria-selected=true]')).click();
  await app.tap('Next screen');
  await isAt(page, 'Screen 2');
});

test(
  'the Tab key leads from the top tabs into the one in front',
  inBrowser,
  async ({ app, page }) => {
    await app.open(WALK);
    await app.tab('weeks');
    await page.getByRole('tab', { name: 'third' }).focus();
    await page.keyboard.press('Space');
    await app.sees('Screen 1 of third');
    await page.keyboard.press('Tab');
    await pressTo(page)('Tab', 'Note');
    await page
      .getByRole('main')
      .filter({ hasText: 'Screen 1 of third' })
      .locator(':focus')
      .waitFor();
  },
);

test('the drawer can be used by keyboard alone', inBrowser, async ({ app, page }) => {
  const press = pressTo(page);
  await app.open(`${WALK}&layout=drawer`);
  await press('Tab', 'Menu');
  await press('Enter', 'mornings');
  await press('Escape', 'Menu');
  await press('Enter', 'mornings');
  await press('Tab', 'evenings');
  await page.keyboard.press('Enter');
  await isAt(page, 'Screen 1 of evenings');
  await find(page, 'Menu').focus();
  await press('Enter', 'evenings');
});

for (const layout of ['tabs', 'drawer', 'list', 'grid']) {
  test(`a hidden shortcut is gone: ${layout}`, inBrowser, async ({ app, page }) => {
    await app.open(`${WALK}&layout=${layout}`);
    if (layout === 'drawer') await app.tap('Menu');
    await app.sees('evenings');
    await app.tap('hide evenings');
    await page.getByText('evenings', { exact: true }).waitFor({ state: 'detached' });
    await app.sees('nights');
    await app.picture(`without the hidden shortcut, ${layout}`);
  });
}

for (const layout of ['tabs', 'drawer', 'none', 'grid']) {
  test(`an app without entries says so: ${layout}`, inBrowser, async ({ app }) => {
    await app.open(`${WALK}&layout=${layout}&empty`);
    await app.sees(
      layout === 'none'
        ? 'Nothing here yet. Please look again a little later.'
        : "Sorry, this app doesn't have any screens to open.",
    );
  });
}

test('a folder as the main layout: its children lie above it', inBrowser, async ({ app, page }) => {
  await app.open(`${WALK}&layout=list`);
  await page.getByText('evenings', { exact: true }).click();
  await isAt(page, 'Screen 1 of evenings');
  await app.picture('opened from a folder');
  await app.back();
  await app.sees('weeks');
});

test('on a folded phone the buttons beside a title are whole', inBrowser, async ({ app, page }) => {
  const width = 280;
  await page.setViewportSize({ width, height: 653 });
  await app.open();
  await app.go('more', /^offers$/, /^deals$/);
  const box = await page.getByRole('button', { name: 'Map', exact: true }).boundingBox();
  expect(box!.x + box!.width).toBeLessThanOrEqual(width);
});
