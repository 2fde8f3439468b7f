import type { App } from './support/app';
import { inPage } from './support/page';
import { inBrowser, test } from './support/test';

async function openFolder(app: App, ...titles: string[]): Promise<void> {
  await app.tab('more');
  await app.go(...titles.map((title) => new RegExp(`^${title}$`)));
}

test('a book is kept from its own page; after a restart it is still there, until it is taken off the shelf', async ({
  app,
}) => {
  await app.open();
  await openFolder(app, 'read', 'my books');
  await app.sees('This screen will list your favorites once you add them.');
  await app.back();
  await app.go(/^books$/, 'A SECOND HEARTBEAT', 'Add to favorites');
  await app.sees('Remove from favorites');
  await app.picture('a book');
  await app.back();
  await app.sees('Remove from favorites');
  await app.picture('books');

  await app.restart();
  await openFolder(app, 'read', 'my books');
  await app.tap('A SECOND HEARTBEAT');
  await app.sees(/You will hum more often afterwards/);
  await app.back();
  await app.tap('Remove from favorites');
  await app.sees('This screen will list your favorites once you add them.');
  await app.restart();
  await openFolder(app, 'read', 'my books');
  await app.sees('This screen will list your favorites once you add them.');
});

test(
  'books and products lead to their shop, experts to their page',
  inBrowser,
  async ({ app, page }) => {
    await app.open();
    await openFolder(app, 'offers', 'shop');
    await app.tap('Hospital bag, packed');
    await page.getByText('Go to the shop').first().click();
    await inPage(page, 'This shop is here to try the app with.').waitFor();
    await app.tap('Close');
    await app.picture('a product');
    // Another press on the open tab goes back to its first screen.
    await openFolder(app, 'read', 'experts');
    await app.tap('Amina Yusufsen');
    await app.tap('Visit webpage');
    await inPage(page, 'A page like this one is where the links of a person lead.').waitFor();
    await app.tap('Close');
    // At the end, since some browsers now ask whether another program may open, and ignore clicks
    // until then.
    await app.tap('Phone');
    await app.handedOver('opened', /tel:/);
  },
);
