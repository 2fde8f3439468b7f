import assert from 'node:assert/strict';
import type { Scenes, Visit } from './visit';

async function openIn(app: Visit, folder: RegExp, title: string): Promise<void> {
  await app.open();
  await app.go('more', folder, title);
}

export const scenes: Scenes = {
  "a father's blog is read from one post to the next, and back": async (app) => {
    await openIn(app, /^read$/, "a father's blog");
    await app.tap('The four o’clock shift');
    await app.sees('Tomas, father of Ida');
    await app.picture('a post');
    await app.tap('UP NEXT');
    await app.sees('SHE SAID SHE WAS FINE');
    await app.page.goBack();
    await app.sees('THE FOUR O’CLOCK SHIFT');
  },

  'a film of a video channel plays in the page of its publisher': async (app) => {
    await openIn(app, /^watch & listen$/, 'midwife on air');
    await app.tap('Latching on, in four steps');
    assert.equal(await app.page.locator('iframe').count(), 0);
    await app.tap('Play the video');
    await app.page.frameLocator('iframe').locator('video').waitFor();
    await app.picture('a film');
  },

  "an event of the town's calendar joins her own, and is found on the map": async (app) => {
    await openIn(app, /^near me$/, 'in our town');
    await app.sees('Feeding café');
    await app.picture('in our town');
    await app.tap('First aid for babies');
    const download = app.page.waitForEvent('download');
    await app.tap('ADD TO CALENDAR');
    assert.match((await download).suggestedFilename(), /^First aid/);
    await app.page.getByText('Town hall, room 2').first().click();
    await app.page.getByRole('region', { name: 'Map' }).waitFor();
  },

  'a concert is found in the widget, and the way back leads to the others': async (app) => {
    await openIn(app, /^near me$/, 'lullaby concerts');
    const page = app.page.frameLocator('iframe');
    await page.getByText('Cello for bellies and babies').click();
    await page.getByText('You are invited').waitFor();
    await app.tap(/^Back$/);
    await page.getByText('The quiet choir').waitFor();
    await app.picture('concerts');
    await app.page.goBack();
    await app.sees('my places');
  },
};
