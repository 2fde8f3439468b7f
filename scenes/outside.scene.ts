import assert from 'node:assert/strict';
import type { App } from './support/app';
import { inBrowser, test } from './support/test';

async function openIn(app: App, folder: RegExp, title: string): Promise<void> {
  await app.open();
  await app.go('more', folder, title);
}

test("a father's blog is read from one post to the next, and back", async ({ app }) => {
  await openIn(app, /^read$/, "a father's blog");
  await app.tap('The four o’clock shift');
  await app.sees('Tomas, father of Ida');
  await app.picture('a post');
  await app.tap('UP NEXT');
  await app.sees('SHE SAID SHE WAS FINE');
  await app.goBack();
  await app.sees('THE FOUR O’CLOCK SHIFT');
});

test(
  'a film of a video channel plays in the page of its publisher',
  inBrowser,
  async ({ app, page }) => {
    await openIn(app, /^watch & listen$/, 'midwife on air');
    await app.tap('Latching on, in four steps');
    assert.equal(await page.locator('iframe').count(), 0);
    await app.tap('Play the video');
    const film = page.frameLocator('iframe').locator('video');
    assert.ok(await film.evaluate(() => document.fullscreenEnabled));
    await app.picture('a film');
  },
);

test(
  "an event of the town's calendar joins her own, and is found on the map",
  inBrowser,
  async ({ app, page }) => {
    await openIn(app, /^near me$/, 'in our town');
    await app.sees('Feeding café');
    await app.picture('in our town');
    await app.tap('First aid for babies');
    const download = page.waitForEvent('download');
    await app.tap('ADD TO CALENDAR');
    assert.match((await download).suggestedFilename(), /^First aid/);
    await page.getByText('Town hall, room 2').first().click();
    await page.getByRole('region', { name: 'Map' }).waitFor();
  },
);

test(
  'a concert is found in the widget, and the way back leads to the others',
  inBrowser,
  async ({ app, page }) => {
    await openIn(app, /^near me$/, 'lullaby concerts');
    const widget = page.frameLocator('iframe');
    await widget.getByText('Cello for bellies and babies').click();
    await widget.getByText('You are invited').waitFor();
    await app.tap(/^Back$/);
    await widget.getByText('The quiet choir').waitFor();
    await app.picture('concerts');
    await app.goBack();
    await app.sees('my places');
  },
);
