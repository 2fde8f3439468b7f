import { mkdir, readdir, rename, rm, stat, utimes, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { build } from 'rolldown';
import { readExpoInterfaces } from '../phoneBuild/expoInterfaces.mjs';
import { readReactNativeInterfaces } from '../phoneBuild/reactNativeInterfaces.mjs';
import { compileServices } from './sampleServices.mjs';
import { librariesWithPush } from './phoneProjects.mjs';
import { root, run } from './run.mjs';
import sampleSettings from './sampleSettings.js';
import { serveCode } from './serveCode.mjs';

/** Bundles the app as a release for "android" or "ios" does, with the sample's settings. */
async function bundle(platform, folder) {
  const exported = join(folder, 'export');
  await run(
    'expo',
    // The phone's own compiler makes it small.
    ['export', '--platform', platform, '--no-bytecode', '--no-minify', '--output-dir', exported],
    { ...sampleSettings, EXPO_PUBLIC_RELEASE: 'true' },
  );
  const scripts = join(exported, '_expo/static/js', platform);
  const files = await readdir(scripts);
  if (files.length !== 1) throw new Error(`The ${platform} bundle has ${files.length} parts.`);
  await rename(join(scripts, files[0]), join(folder, 'app.js'));
}

/** Fetches the code as the phone does of somebody who works on it, but all at once. */
async function fetchRunningCode(platform, folder) {
  const computer = await serveCode();
  try {
    const address = `${computer.address}/.expo/.virtual-metro-entry.bundle?platform=${platform}&dev=true&minify=false`;
    const answer = await fetch(address);
    const code = await answer.text();
    if (!answer.ok) throw new Error(code);
    await writeFile(join(folder, 'app.js'), code);
  } finally {
    await computer.close();
  }
}

/** What the phone's native part has to offer, as the libraries say it today. */
async function describeNativeModules(platform, folder) {
  const libraries = await librariesWithPush(join(folder, 'project'), platform);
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

/**
 * Builds all that the app needs to run in Node as on that phone: see scenes/phone. "development" is
 * the Android phone of somebody who works on the app.
 */
export async function buildForPhone(kind, folder) {
  const isRunning = kind === 'development';
  const platform = isRunning ? 'android' : kind;
  await mkdir(folder, { recursive: true });
  await Promise.all([
    (isRunning ? fetchRunningCode : bundle)(platform, folder),
    describeNativeModules(platform, folder),
    compileNativeSide(folder),
    compileServices(join(folder, 'node_modules/services/index.mjs')),
  ]);
}

/** Everything that such a build is made of. */
const SOURCES = [
  ...['app', 'extensions', 'packages', 'sample', 'scenes/phone', 'tools'],
  ...['index.ts', 'app.json', 'package.json', 'babel.config.js', 'metro.config.js', '.env.local'],
  'node_modules/.package-lock.json',
];

/** When something was last changed, added or taken away there. */
async function changedAt(place) {
  const found = await stat(place).catch(() => undefined);
  const within = found?.isDirectory() ? await readdir(place) : [];
  const times = await Promise.all(within.map((name) => changedAt(join(place, name))));
  return Math.max(found?.mtimeMs ?? 0, ...times);
}

/** Gives the folder with the build for that phone, which is made anew after a change only. */
export async function keptBuildForPhone(kind) {
  const folder = join(root, 'node_modules/.cache/phones', kind);
  const stamp = join(folder, 'begun');
  const changes = await Promise.all(SOURCES.map((name) => changedAt(join(root, name))));
  if ((await changedAt(stamp)) > Math.max(...changes)) return folder;

  const begun = new Date();
  await rm(folder, { recursive: true, force: true });
  await buildForPhone(kind, folder);
  await writeFile(stamp, '');
  await utimes(stamp, begun, begun);

  return folder;
}
