import assert from 'node:assert/strict';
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

  'what she chose is still there after a reload': async (app) => {
    await app.open();
    await app.tap('more');
    await app.tap('language');
    await app.tap('Svenska');
    // Any web server can serve the app, so no place in it has an address of its own.
    assert.equal(new URL(app.page.url()).pathname, '/');
    await app.reload();
    await app.sees('hem');
  },

  'without a connection the app says so, and starts when trying again succeeds': async (app) => {
    app.expectError(/configuration|Failed to load resource|fetch/);
    await app.page.addInitScript(() => { localStorage.setItem('sample.switches', '{"apps":"refusing"}'); });
    await app.open();
    await app.tap('OK');
    await app.page.evaluate(() => { window.sample?.behave('normal'); });
    await app.tap(/try again/i);
    await app.sees('Here for you, from the first weeks on');
  },
};
