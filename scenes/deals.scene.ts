import { cameraSees } from './support/page';
import { inBrowser, test } from './support/test';

test(
  'a deal is found on the map, claimed without an account, redeemed at the counter, and still there the next day',
  inBrowser,
  async ({ app, page }) => {
    // A new member has no settings on the wall, so that request gets a 404.
    app.expectError(/settings/);
    await app.open();
    await app.go('more', /^offers$/, /^deals$/);
    await app.sees('An hour in the warm pool, half price');
    await app.picture('deals');
    await app.tap('Map');
    const pin = page.getByRole('button', { name: 'An antenatal class that costs nothing' });
    await pin.focus();
    await pin.press('Enter');
    await app.picture('deals on the map');
    await page.getByText('An antenatal class that costs nothing').click();
    await app.sees('3 COUPONS LEFT');
    await app.tap('CLAIM DEAL');
    await app.sees('00 H : 15 M');
    await app.sees('2 COUPONS LEFT');
    await app.picture('a claimed deal');
    await app.tap('REDEEM DEAL');
    await page.getByRole('alertdialog').getByRole('button', { name: 'REDEEM DEAL' }).click();
    await app.sees("You've redeemed this deal.");

    await app.open();
    await app.go(
      'more',
      /^offers$/,
      /^deals$/,
      'My deals',
      'Claimed',
      'An antenatal class that costs nothing',
    );
    await app.sees("You've redeemed this deal.");
  },
);

test('the camera reads a bar code', inBrowser, async ({ app, page }) => {
  await cameraSees(page, '/sample/pictures/barcode.webp');
  await app.open('/?screen=mavlin.camera.QRCodeScannerScreen');
  await app.sees("This code doesn't contain a valid url");
  await app.tap('Cancel');
  await app.sees("This code doesn't contain a valid url");
  await app.picture('a scanned bar code');
});
