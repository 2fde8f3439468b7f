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
// In UTC nobody sees that a time is read in the wrong zone.
process.env.TZ = 'Asia/Kolkata';

/** The names that tsconfig.json gives to folders of ours, as Jest wants them. */
const ownModules = Object.fromEntries(
  Object.entries(compilerOptions.paths).map(([name, [folder]]) => [
    `^${name.replace('.', '\\.').replace('*', '([^/]+)')}$`,
    folder.replace('./', '<rootDir>/').replace('*', '$1'),
  ]),
);

/** The tests in those folders, as they run on one of the phones. */
const onPhone = (name, folders) => {
  const { transform, transformIgnorePatterns } = require(`jest-expo/${name}/jest-preset`);

  return {
    preset: `jest-expo/${name}`,
    roots: folders.map((folder) => `<rootDir>/${folder}`),
    moduleNameMapper: ownModules,
    setupFiles: ['react-native-gesture-handler/jestSetup', './tools/jest/mocks.ts'],
    setupFilesAfterEnv: ['./tools/jest/afterEnv.ts'],
    // Without it the native part of worklets is looked for.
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
  // With nothing compiled yet, the first test of a file also waits for the compiler.
  testTimeout: 60_000,
  projects: [
    onPhone('ios', ['app', 'packages', 'extensions', 'sample']),
    // Where the two differ.
    onPhone('android', ['packages/device', 'packages/ui']),
  ],
};
