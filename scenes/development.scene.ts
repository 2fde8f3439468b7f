import { expect } from '@playwright/test';
import * as screen from './phone/screen';
import { inDevelopment, test } from './support/test';

/** Loads a file as the native part of the phone does, such as a player, which requests a range. */
async function load(url = '', headers: Record<string, string> = {}) {
  const response = await fetch(url, { headers });
  const { size, type } = await response.blob();
  return { status: response.status, type, size };
}

test(
  'a development build has content, sounds and uploads from the server of its code',
  inDevelopment,
  async ({ app, phone }) => {
    const pictures = () => screen.picturesIn(screen.lookAt(phone));

    await app.open();
    await app.go("I'm pregnant", 'the unborn child', 'THE FIRST SCAN');
    await app.sees('Share');
    const scan = pictures().find((url) => url.endsWith('/first-scan.webp'));
    expect(await load(scan)).toMatchObject({ status: 200, type: 'image/webp' });

    await app.tab('more');
    await app.go(/^me$/, /^my profile$/);
    await app.logIn();
    await app.sees('Anna Lind');

    await app.back();
    await app.back();
    await app.go('watch & listen', /^calm sounds/, 'Play all episodes');
    await expect.poll(() => phone.device.played.length).toBeGreaterThan(0);
    const part = await load(phone.device.played[0], { Range: 'bytes=0-99' });
    expect(part).toEqual({ status: 206, type: 'audio/mpeg', size: 100 });

    await app.tab(/^community/);
    await app.go('Share your thoughts...');
    await app.write('Share your thoughts...', 'Our first walk, half a mile.');
    await app.tap('Add a picture or a video');
    await app.choosePicture('Choose from my pictures');
    await app.sees('Remove');
    await app.tap(/^Post$/);
    await app.sees('a few seconds ago');
    const photo = pictures().find((url) => url.includes('/uploads/'));
    expect(await load(photo)).toMatchObject({ status: 200, type: 'image/png' });
  },
);
