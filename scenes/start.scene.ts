import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { inBrowser, test } from './support/test';

test('the app opens on its home page', async ({ app }) => {
  await app.open();
  await app.sees('Here for you, from the first weeks on');
  await app.picture('home');
});

test(
  'in a wide window the app stands in a frame of the size of a phone',
  inBrowser,
  async ({ app, page }) => {
    await page.setViewportSize({ width: 1280, height: 1000 });
    await app.open();
    await app.tap('Share');
    const sheet = await page.getByRole('dialog').boundingBox();
    assert.deepEqual([sheet?.x, sheet?.width], [425, 430]);
  },
);

test(
  'no screen of the app has a URL of its own, so that any web server can serve it',
  inBrowser,
  async ({ app, page }) => {
    await app.open();
    const url = page.url();
    await app.go('more', /^me$/, 'language');
    await app.sees('Svenska');
    assert.equal(page.url(), url);
  },
);

test(
  'what she ticks on two open pages of the app is all kept',
  inBrowser,
  async ({ app, page }) => {
    const open = async (page: Page) => {
      await page.bringToFront();
      await page.goto(url);
      await page.getByRole('tab', { name: /pregnant/ }).click();
      await page.getByText('my checklist').click();
    };

    const tick = async (front: Page, index: number, behind: Page) => {
      await front.bringToFront();
      await front.getByRole('checkbox').nth(index).click();
      await front.getByText('Save', { exact: true }).click();
      await behind
        .getByRole('checkbox', { checked: true })
        .nth(index - 1)
        .waitFor();
    };

    await app.open();
    const url = page.url();
    const other = await page.context().newPage();
    await open(other);
    await open(page);
    await tick(page, 1, other);
    await tick(other, 2, page);
    await tick(page, 3, other);
    await open(other);
    await other.getByRole('checkbox', { checked: true }).nth(2).waitFor();
  },
);

test(
  'a language that is chosen on one page is that of the other, too: its texts and its content',
  inBrowser,
  async ({ app, page }) => {
    await app.open();
    await app.tap("I'm a mother");
    const other = await page.context().newPage();
    await other.goto(page.url());
    for (const place of [/^more$/, /^me$/, /^language$/, 'Svenska']) {
      await other.getByText(place).filter({ visible: true }).last().click();
    }

    await app.sees('min hälsa');
    await app.sees('DET FÖRSTA ÅRET');
  },
);

test(
  'a look that is chosen on one page is that of the other, too',
  inBrowser,
  async ({ app, page }) => {
    await app.open();
    const other = await page.context().newPage();
    await other.goto(page.url());
    for (const place of [/^more$/, /^me$/, /^look$/, 'Night', 'Restart']) {
      await other.getByText(place).filter({ visible: true }).last().click();
    }

    await page.waitForFunction(
      () => getComputedStyle(document.documentElement).colorScheme === 'dark',
    );
  },
);

test(
  'a favourite that is added on one page shows on the other, and stays when that one adds its own',
  inBrowser,
  async ({ app, page }) => {
    const openBooks = async (page: Page) => {
      await page.bringToFront();
      await page.goto(url);
      await page.getByRole('tab', { name: 'more' }).click();
      await page.getByText(/^read$/).click();
      await page.getByText(/^books$/).click();
    };

    const add = async (page: Page) => {
      await page.bringToFront();
      await page.getByLabel('Add to favorites').filter({ visible: true }).first().click();
    };

    const has = (page: Page, count: number) =>
      page
        .getByLabel('Remove from favorites')
        .filter({ visible: true })
        .nth(count - 1)
        .waitFor();

    await app.open();
    const url = page.url();
    const other = await page.context().newPage();
    await openBooks(page);
    await openBooks(other);
    await add(page);
    await has(other, 1);
    await add(other);
    await has(page, 2);
    await openBooks(page);
    await has(page, 2);
  },
);

test(
  "the app starts although the browser's storage never responds",
  inBrowser,
  async ({ app, page }) => {
    await page.addInitScript(() => {
      indexedDB.open = () => new EventTarget() as IDBOpenDBRequest;
    });
    await app.open();
    await app.sees('Here for you, from the first weeks on');
  },
);

test(
  "the app starts although the browser's storage has lost its place for it",
  inBrowser,
  async ({ app, page }) => {
    await page.route('**/empty', (route) => route.fulfill({ body: '' }));
    await page.goto('/empty');

    await page.evaluate(
      () =>
        new Promise((resolve) => {
          const request = indexedDB.open('keyval-store');
          request.onsuccess = resolve;
        }),
    );

    await app.open();
    await app.sees('Here for you, from the first weeks on');
  },
);

test(
  'without a connection the app says so, and starts when trying again succeeds',
  inBrowser,
  async ({ app, page }) => {
    app.expectError(/configuration|Failed to load resource|fetch/);

    await page.addInitScript(() => {
      localStorage.setItem('sample.switches', '{"apps":"refusing"}');
    });

    await app.open();
    await app.sees(/No internet connection/);
    await app.behave('normal');
    await app.tap(/try again/i);
    await app.sees('Here for you, from the first weeks on');
  },
);

test('the styles of a part that loads late are applied', inBrowser, async ({ app, page }) => {
  await app.open();
  // The sample brings emoji for machines that have none.
  await page.waitForFunction(() =>
    [...document.fonts].some(({ unicodeRange }) => unicodeRange.includes('U+1F000')),
  );
});

test('the sample works in a browser that blocks site data', inBrowser, async ({ app, page }) => {
  app.expectError(/Access is denied|Failed to load resource/);
  await page.addInitScript(() => {
    const refuse = () => {
      throw new Error('Access is denied');
    };

    Object.defineProperty(window, 'localStorage', { get: refuse });
    IDBFactory.prototype.open = refuse;
    ServiceWorkerContainer.prototype.register = async () => refuse();
  });

  await app.open();
  await app.sees('Here for you, from the first weeks on');
  await app.go(/pregnant/, 'my checklist');
});
