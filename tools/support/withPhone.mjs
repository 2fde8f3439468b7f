import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { keptBuildForPhone } from './buildForPhone.mjs';
import { compile } from './compile.mjs';
import { root } from './run.mjs';

/**
 * Packages read files beside their code.
 * @type {import('rolldown').Plugin}
 */
const packagesStayOutside = {
  name: 'packages stay outside',
  resolveId: { filter: { id: /^[@\w]/ }, handler: (id) => ({ id, external: true }) },
};

/**
 * Calls `work` with the app on a simulated phone: see scenes/phone.
 * @param {'android' | 'ios'} platform
 * @param {(app: import('../../scenes/support/phoneApp').PhoneApp) => Promise<void>} work
 */
export async function withPhone(platform, work) {
  const folder = await keptBuildForPhone(platform);
  const file = join(root, 'node_modules/.cache/phones/app.mjs');
  const lines = "export { playOnPhone } from './scenes/support/phoneApp';";
  await compile(lines, file, 'node', [packagesStayOutside]);

  const { playOnPhone } = await import(pathToFileURL(file).href);
  await playOnPhone(platform)(folder, async (newApp) => {
    const app = await newApp();
    await work(app);
    await app.close();
  });
}
