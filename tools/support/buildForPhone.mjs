import { mkdir, readdir, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { build } from 'rolldown';
import { readExpoInterfaces } from '../phoneBuild/expoInterfaces.mjs';
import { readReactNativeInterfaces } from '../phoneBuild/reactNativeInterfaces.mjs';
import { compile } from './compile.mjs';
import { linkedLibraries } from './phoneProjects.mjs';
import { root, run } from './run.mjs';
import sampleSettings from './sampleSettings.js';

const SERVICES = `
export { getResponse } from 'msw';
export { forgetAll } from './sample/memory';
export { handlers } from './sample/services';
export { behave } from './sample/switches';
`;

/** Bundles the app as a release for "android" or "ios" does, with the sample's settings. */
async function bundle(platform, folder) {
  const exported = join(folder, 'export');
  await run(
    'expo',
    // The phone's own compiler makes it small.
    ['export', '--platform', platform, '--no-bytecode', '--no-minify', '--output-dir', exported],
    { ...sampleSettings, EXPO_PUBLIC_RELEASE: 'true' },
  );
  const scripts = (await readdir(exported, { recursive: true })).filter((file) =>
    file.endsWith('.js'),
  );
  if (scripts.length !== 1) throw new Error(`The ${platform} export holds ${scripts.length} scripts.`);
  await rename(join(exported, scripts[0]), join(folder, 'app.js'));
}

/** What the phone's native part has to offer, as the libraries say it today. */
async function describeNativeModules(platform, folder) {
  const libraries = [...(await linkedLibraries(root, platform)).keys()];
  const interfaces = {
    ...readReactNativeInterfaces(platform, libraries),
    ...readExpoInterfaces(platform, libraries),
  };
  await writeFile(join(folder, 'interfaces.json'), JSON.stringify(interfaces));
}

const compileNativeSide = (folder) =>
  build({
    input: join(root, 'scenes/phone/native/index.ts'),
    logLevel: 'warn',
    output: { file: join(folder, 'nativeSide.js'), format: 'iife' },
  });

/** Builds all that the app needs to run in Node as on that phone: see scenes/phone. */
export async function buildForPhone(platform, folder) {
  await mkdir(folder, { recursive: true });
  await Promise.all([
    bundle(platform, folder),
    describeNativeModules(platform, folder),
    compileNativeSide(folder),
    compile(SERVICES, join(folder, 'services.mjs'), 'node'),
  ]);
}
