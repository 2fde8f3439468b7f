import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Scenes } from './visit';

export const scenes: Scenes = {
  'the app opens on its home page': async (app) => {
    await app.open();
    await app.sees('Here for you, from the first weeks on');
    await app.picture('home');
  },

  'in a wide window the app stands in a frame of the size of a phone': async (app) => {
    await app.page.setViewportSize({ width: 1280, height: 1000 });
    await app.open();
    await app.tap('Share');
    const sheet = await app.page.getByRole('dialog').boundingBox();
    assert.deepEqual([sheet?.x, sheet?.width], [425, 430]);
  },

  'no place in the app has an address of its own, so that any web server can serve it': async (
    app,
  ) => {
    await app.open();
    const address = app.page.url();
    await app.tap('more');
    await app.tap(/^me$/);
    await app.tap('language');
    await app.sees('Svenska');
    assert.equal(app.page.url(), address);
  },

  'what she ticks on two pages of the app side by side is kept from both': async (app) => {
    const open = async (page: Page) => {
      await page.bringToFront();
      await page.goto(address);
      await page.getByRole('tab', { name: /pregnant/ }).click();
      await page.getByText('my checklist').click();
    };

    const tick = async (page: Page, place: number) => {
      await page.bringToFront();
      await page.getByRole('checkbox').nth(place).click();
      await page.getByText('Save', { exact: true }).click();
      await page.waitForTimeout(1500); // it is saved when she pauses
    };

    await app.open();
    const address = app.page.url();
    const other = await app.page.context().newPage();
    await open(other);
    await open(app.page);
    await tick(app.page, 1);
    await tick(other, 2);
    await tick(app.page, 3);
    await open(other);
    await other.getByRole('checkbox', { checked: true }).nth(2).waitFor();
  },

  'without a connection the app says so, and starts when trying again succeeds': async (app) => {
    app.expectError(/configuration|Failed to load resource|fetch/);

    await app.page.addInitScript(() => {
      localStorage.setItem('sample.switches', '{"apps":"refusing"}');
    });

    await app.open();
    await app.tap('OK');

    await app.page.evaluate(() => {
      window.sample?.behave('normal');
    });

    await app.tap(/try again/i);
    await app.sees('Here for you, from the first weeks on');
  },
};
