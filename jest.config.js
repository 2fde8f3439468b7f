const preset = require('jest-expo/jest-preset');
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

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/app', '<rootDir>/packages', '<rootDir>/extensions', '<rootDir>/sample'],
  moduleNameMapper: {
    '^((?:mavlin|orvik)\\.[^/]+)$': '<rootDir>/extensions/$1/app',
    '^@mavlin/(.*)$': '<rootDir>/packages/$1',
  },
  setupFiles: ['react-native-gesture-handler/jestSetup', './tools/jest/mocks.ts'],
  setupFilesAfterEnv: ['./tools/jest/afterEnv.ts'],
  // With nothing compiled yet, the first test of a file also waits for the compiler.
  testTimeout: 60_000,
  // Without it the native part of worklets is looked for.
  resolver: 'react-native-worklets/jest/resolver',
  transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [
    preset.transformIgnorePatterns[0].replace('(?!(', `(?!(${ES_MODULES.join('|')}|`),
    ...preset.transformIgnorePatterns.slice(1),
  ],
};
