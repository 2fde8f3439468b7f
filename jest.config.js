const { compilerOptions } = require('./tsconfig.json');
const sampleSettings = require('./tools/support/sampleSettings');

// Packages that publish ES modules only, or under the "react-native" export condition.
const ES_MODULES = [
  'immer',
  '@reduxjs',
  'react-redux',
  'url-template',
  'msw',
  '@mswjs',
  '@open-draft',
  'until-async',
  'rettime',
  'htmlparser2',
  'domhandler',
  'domutils',
  'dom-serializer',
  'domelementtype',
  'entities',
];

Object.assign(process.env, sampleSettings);
// In UTC a test would not notice a time in the wrong time zone.
process.env.TZ = 'Asia/Kolkata';

/** The paths in tsconfig.json, in the form that Jest needs. */
const ownModules = Object.fromEntries(
  Object.entries(compilerOptions.paths).map(([name, [folder]]) => [
    `^${name.replace('.', '\\.').replace('*', '([^/]+)')}$`,
    folder.replace('./', '<rootDir>/').replace('*', '$1'),
  ]),
);

/** A Jest project: the tests in those folders, for one platform. */
const projectFor = (name, folders) => {
  const { transform, transformIgnorePatterns } = require(`jest-expo/${name}/jest-preset`);

  return {
    preset: `jest-expo/${name}`,
    roots: folders.map((folder) => `<rootDir>/${folder}`),
    moduleNameMapper: ownModules,
    testEnvironment: './tools/jest/environment.js',
    setupFiles: ['react-native-gesture-handler/jestSetup', './tools/jest/mocks.ts'],
    setupFilesAfterEnv: ['./tools/jest/afterEnv.ts'],
    // Without it, worklets need their native part.
    resolver: 'react-native-worklets/jest/resolver',
    transform: { ...transform, '\\.mjs$': transform['\\.[jt]sx?$'] },
    transformIgnorePatterns: [
      transformIgnorePatterns[0].replace('(?!(', `(?!(${ES_MODULES.join('|')}|`),
      ...transformIgnorePatterns.slice(1),
    ],
  };
};

/** @type {import('jest').Config} */
module.exports = {
  // Without a cache, the first test of a file also waits for the compiler.
  testTimeout: 60_000,
  projects: [
    projectFor('ios', ['app', 'packages', 'extensions', 'sample']),
    // Only packages with different code for Android.
    projectFor('android', ['packages/device', 'packages/ui']),
  ],
};
