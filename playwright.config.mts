import { defineConfig } from '@playwright/test';
import { PHONE } from './tools/support/browser.mjs';

export default defineConfig({
  testDir: 'scenes',
  testMatch: '*.scene.ts',
  globalSetup: './scenes/support/buildApp.ts',
  fullyParallel: true,
  workers: 8,
  timeout: 300_000,
  // On CI a busy machine may fail a walk, and nobody is there to run it again. The report calls it
  // flaky.
  retries: process.env['CI'] ? 1 : 0,
  // Long enough for a busy machine.
  expect: { timeout: 30_000 },
  use: {
    ...PHONE,
    actionTimeout: 30_000,
    navigationTimeout: 30_000,
    screenshot: 'only-on-failure',
  },
  projects: [
    // The rest of the workers is for the phones, which need less.
    { name: 'browser', grepInvert: /@phones|@development/, workers: 5 },
    { name: 'android', grepInvert: /@browser|@development/ },
    { name: 'ios', grepInvert: /@browser|@development/ },
    { name: 'development', grep: /@development/ },
  ],
});
