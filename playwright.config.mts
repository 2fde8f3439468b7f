import { defineConfig } from '@playwright/test';
import { PHONE } from './tools/support/browser.mjs';

export default defineConfig({
  testDir: 'scenes',
  testMatch: '*.scene.ts',
  globalSetup: './scenes/support/buildApp.ts',
  fullyParallel: true,
  workers: 8,
  timeout: 300_000,
  // Nobody is there to play a walk again that a busy machine has kept waiting. The report names it.
  retries: process.env['CI'] ? 1 : 0,
  // Long enough for a machine that does much else.
  expect: { timeout: 30_000 },
  use: {
    ...PHONE,
    actionTimeout: 30_000,
    navigationTimeout: 30_000,
    screenshot: 'only-on-failure',
  },
  projects: [
    // The phones need little, and are played beside it.
    { name: 'browser', grepInvert: /@phones|@development/, workers: 5 },
    { name: 'android', grepInvert: /@browser|@development/ },
    { name: 'ios', grepInvert: /@browser|@development/ },
    { name: 'development', grep: /@development/ },
  ],
});
