import { writeFile } from 'node:fs/promises';
import { test as base, type Page } from '@playwright/test';
import type { App } from './app';
import type { Phone } from '../phone/phone';
import { BrowserApp, playInBrowser } from './browserApp';
import { PhoneApp, playInDevelopment, playOnPhone } from './phoneApp';

// A walk is played in every place, unless one of these words stands after its name.

/**
 * It needs the browser itself: its `page`, what is drawn there, or one of the sample's other apps,
 * which no release holds.
 */
export const inBrowser = { tag: '@browser' };
/** It needs what only phones have. */
export const onPhones = { tag: '@phones' };
/** It is about who works on the app, and has it on her phone. */
export const inDevelopment = { tag: '@development' };

/** How the walks are played in each place, by the name that playwright.config.ts gives it. */
const places: Readonly<Record<string, typeof playInBrowser>> = {
  browser: playInBrowser,
  android: playOnPhone('android'),
  ios: playOnPhone('ios'),
  development: playInDevelopment,
};

interface Fixtures {
  /** The app, not started yet. */
  app: App;
  page: Page;
  /** What the app runs on: a walk may change its settings, call it, send it a message. */
  phone: Phone;
}

interface WorkerFixtures {
  newApp: () => Promise<App>;
}

export const test = base.extend<Fixtures, WorkerFixtures>({
  newApp: [
    async ({}, play, { project }) => {
      await places[project.name]!(`${process.env['APP_BUILDS']}/${project.name}`, play);
    },
    { scope: 'worker' },
  ],

  app: async ({ newApp }, play, walk) => {
    const app = await newApp();
    await play(app);

    if (walk.status !== walk.expectedStatus || app.errors.length > 0) {
      const path = walk.outputPath('console.log');
      await writeFile(path, app.log.join('\n'));
      walk.attachments.push({ name: 'console', path, contentType: 'text/plain' });
    }

    await app.close();
    if (app.errors.length) throw new Error(`Errors in the console:\n${app.errors.join('\n')}`);
  },

  page: async ({ app }, play) => {
    if (!(app instanceof BrowserApp)) {
      throw new Error(
        'Only the browser has a `page`: put `inBrowser` after the name of this walk.',
      );
    }

    await play(app.page);
  },

  phone: async ({ app }, play) => {
    if (!(app instanceof PhoneApp)) {
      throw new Error('A browser is no `phone`: put `onPhones` after the name of this walk.');
    }

    await play(app.phone);
  },
});
