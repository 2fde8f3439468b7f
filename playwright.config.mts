import { defineConfig } from '@playwright/test';
import { PHONE } from './tools/support/browser.mjs';

export default defineConfig({
  testDir: 'scenes',
  testMatch: '*.scene.ts',
  globalSetup: './scenes/support/buildApp.ts',
  fullyParallel: true,
  workers: 5,
  timeout: 300_000,
  use: {
    ...PHONE,
    // Long enough for a machine that does much else.
    actionTimeout: 30_000,
    navigationTimeout: 30_000,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
  projects: [
    { name: 'browser', grepInvert: /@phones/ },
    { name: 'android', grepInvert: /@browser/ },
    { name: 'ios', grepInvert: /@browser/ },
  ],
});
