// node tools/byHand/picture.mjs, when the app has a new look: writes docs/nuvelle.png, the picture
// of the running app in README.md.
import { join } from 'node:path';
import { PHONE } from '../support/browser.mjs';
import { root } from '../support/run.mjs';
import { withApp } from '../support/withApp.mjs';

/** The texts to tap on the way to each screen. */
const WALKS = [[], ["I'm a mother", 'the first weeks'], ["I'm pregnant", 'my checklist']];

await withApp(async ({ url, browser }) => {
  const pictures = await Promise.all(
    WALKS.map(async (taps) => {
      const page = await (await browser.newContext(PHONE)).newPage();
      await page.goto(url, { waitUntil: 'networkidle' });
      for (const text of taps) await page.getByText(text).filter({ visible: true }).last().click();
      // Until all pictures are loaded and animations are over, also on a busy machine.
      await page.waitForTimeout(10_000);
      return `<img src="data:image/png;base64,${(await page.screenshot()).toString('base64')}">`;
    }),
  );

  const page = await browser.newPage({ viewport: { width: 1040, height: 720 } });
  await page.setContent(`<style>
    body { margin: 0; height: 100vh; display: flex; align-items: center; justify-content: space-evenly; }
    img { width: 300px; border-radius: 28px; box-shadow: 0 6px 20px #5a322840; }
  </style>${pictures.join('')}`);
  await page.screenshot({ path: join(root, 'docs/nuvelle.png'), omitBackground: true });
});
