import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import type { App } from './support/app';
import { find } from './support/page';
import { inBrowser, test } from './support/test';

async function openNearMe(app: App, title: RegExp): Promise<void> {
  await app.open();
  await app.go('more', /^near me$/, title);
}

const firstPlace = (page: Page) => page.getByRole('link').filter({ visible: true }).first();

/** Runs in the page: delays the position, as on a real phone. */
function delayPosition(): void {
  const { getCurrentPosition } = Geolocation.prototype;

  Geolocation.prototype.getCurrentPosition = function find(...given) {
    setTimeout(() => {
      getCurrentPosition.apply(this, given);
    }, 700);
  };
}

test(
  'an event is found on the map by keyboard, read, put into the calendar, and its way there asked for',
  inBrowser,
  async ({ app, page }) => {
    await openNearMe(app, /^events$/);
    await app.sees('Yoga for big bellies');
    await app.picture('events');
    await app.tap('Map');
    const pin = page.getByRole('button', { name: 'Yoga for big bellies' });
    await pin.focus();
    await pin.press('Space');
    await app.sees(/AM$/);
    await app.picture('events on the map');
    await page.getByText('Yoga for big bellies').click();
    await app.sees(/Falling asleep is allowed/);
    const download = page.waitForEvent('download');
    await app.tap('ADD TO CALENDAR');
    if (!(await download).suggestedFilename().endsWith('.ics')) {
      throw new Error('The calendar gets no entry.');
    }

    await page.getByText('19 Tide Road, London').first().click();
    await page.getByRole('region', { name: 'Map' }).waitFor();
    await app.picture('an event on the map');
    const directions = page.waitForEvent('popup');
    await app.tap('Directions');
    await (await directions).close();
  },
);

test(
  'who has refused to say where she is reads in her language how her browser allows it',
  inBrowser,
  async ({ app, page }) => {
    await app.open();
    await app.go('more', /^me$/, 'language', 'Svenska');
    await app.sees('SPRÅK');
    await app.goBack();
    await app.goBack();
    await app.tap('nära mig');
    await app.tap(/^platser$/);
    const isAsked = () =>
      find(page, 'Tillåt')
        .waitFor({ timeout: 5000 })
        .then(
          () => true,
          () => false,
        );
    // The app explains itself after the second refusal. Browsers take different times to refuse.
    while (!(await isAsked())) {
      await app.goBack();
      await app.tap(/^platser$/);
    }

    await app.tap('Tillåt');
    await app.sees(/ställer du in i webbläsaren/);
    await app.tap('OK');
    await app.sees('KVINNOHUSET PÅ MOSS STREET');
  },
);

test(
  'places are in the order of their names, and the nearest first for who says where she is',
  inBrowser,
  async ({ app, page }) => {
    await openNearMe(app, /^places$/);
    await app.sees('HERON LANE BIRTH CENTRE');
    await app.picture('places');
    const context = page.context();
    await context.grantPermissions(['geolocation']);
    await page.addInitScript(delayPosition);
    await context.setGeolocation({ latitude: 51.5442, longitude: -0.0595 });
    await openNearMe(app, /^places$/);
    await expect(firstPlace(page)).toHaveAccessibleName("Moss Street Women's House");
    await app.picture('places near me');

    // At the next visit the order is the same, also while the phone still determines its position.
    await app.tap('Back');
    await app.tap(/^places$/);
    const first = new Set<string | null>();
    for (let moment = 0; moment < 40; moment++) {
      first.add(await firstPlace(page).getAttribute('aria-label'));
      await page.waitForTimeout(50);
    }

    assert.deepEqual([...first], ["Moss Street Women's House"]);
  },
);

test('the people behind the app say who they are and where', inBrowser, async ({ app, page }) => {
  await app.open();
  await app.go('more', /^about us$/);
  await app.sees(/It is no doctor/);
  await page.getByText('9 Linden Walk, London').click();
  await page.getByRole('region', { name: 'Map' }).waitFor();
});

test(
  'a phone number can be marked to copy it, and calls when pressed',
  inBrowser,
  async ({ app, page }) => {
    await openNearMe(app, /^places$/);
    await app.tap('HERON LANE BIRTH CENTRE');
    const number = page.getByText('+44 20 7946 0201');
    await number.scrollIntoViewIfNeeded();
    const { x, y, width, height } = (await number.boundingBox())!;
    await page.mouse.move(x + 1, y + height / 2);
    await page.mouse.down();
    await page.mouse.move(x + width - 1, y + height / 2, { steps: 5 });
    await page.mouse.up();
    const { marked, opened } = await page.evaluate(() => ({
      marked: getSelection()!.toString(),
      opened: (globalThis as unknown as { device?: { opened?: unknown[] } }).device?.opened ?? [],
    }));
    assert.match(marked, /7946/);
    assert.deepEqual(opened, []);
    await number.click();
    await app.handedOver('opened', /tel:/);
  },
);
