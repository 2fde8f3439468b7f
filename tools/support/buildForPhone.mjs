import { mkdir, readdir, readFile, rename, rm, stat, utimes, writeFile } from 'node:fs/promises';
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
    // No need to minify: the phone's compiler makes compact bytecode of it.
    ['export', '--platform', platform, '--no-bytecode', '--no-minify', '--output-dir', exported],
    { ...sampleSettings, EXPO_PUBLIC_RELEASE: 'true' },
  );
  const scripts = join(exported, '_expo/static/js', platform);
  const files = await readdir(scripts);
  if (files.length !== 1) throw new Error(`The ${platform} bundle has ${files.length} parts.`);
  const app = join(folder, 'app.js');
  await rename(join(scripts, files[0]), app);
  // A part that runs when it is first used is required there, and not at the top of the file.
  if (!(await readFile(app, 'utf8')).includes('(0, require(')) {
    throw new Error('Metro ignores metro.config.js: the start would run every file of the app.');
  }
}

/** Fetches the bundle that a phone gets during development. */
async function fetchDevelopmentBundle(platform, folder) {
  const server = await serveCode();
  try {
    const url = `${server.url}/.expo/.virtual-metro-entry.bundle?platform=${platform}&dev=true&minify=false`;
    const response = await fetch(url);
    const code = await response.text();
    if (!response.ok) throw new Error(code);
    await writeFile(join(folder, 'app.js'), code);
  } finally {
    await server.close();
  }
}

/** Writes down which native modules the installed libraries have, with their methods. */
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
 * Builds all that the app needs to run in Node as on a phone: see scenes/phone. `kind` is
 * "android", "ios" or "development", which is Android with the code of a development server.
 */
export async function buildForPhone(kind, folder) {
  const isDevelopment = kind === 'development';
  const platform = isDevelopment ? 'android' : kind;
  await mkdir(folder, { recursive: true });
  await Promise.all([
    (isDevelopment ? fetchDevelopmentBundle : bundle)(platform, folder),
    describeNativeModules(platform, folder),
    compileNativeSide(folder),
    compileServices(join(folder, 'node_modules/services/index.mjs')),
  ]);
}

/** The files and folders that go into such a build. */
const SOURCES = [
  ...['app', 'extensions', 'packages', 'sample', 'scenes/phone', 'tools'],
  ...['index.ts', 'app.json', 'package.json', 'babel.config.js', 'metro.config.js', '.env.local'],
  'node_modules/.package-lock.json',
];

/** When a file, or anything in a folder, was last changed. */
async function changedAt(place) {
  const found = await stat(place).catch(() => undefined);
  const within = found?.isDirectory() ? await readdir(place) : [];
  const times = await Promise.all(within.map((name) => changedAt(join(place, name))));
  return Math.max(found?.mtimeMs ?? 0, ...times);
}

/** Gives the folder with the build for that phone, and builds again only after a change. */
export async function keptBuildForPhone(kind) {
  const folder = join(root, 'node_modules/.cache/phones', kind);
  const stamp = join(folder, 'begun');
  const changes = await Promise.all(SOURCES.map((name) => changedAt(join(root, name))));
  if ((await changedAt(stamp)) > Math.max(...changes)) return folder;

  const start = new Date();
  await rm(folder, { recursive: true, force: true });
  await buildForPhone(kind, folder);
  await writeFile(stamp, '');
  await utimes(stamp, start, start);

  return folder;
}
