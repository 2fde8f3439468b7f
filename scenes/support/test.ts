import { writeFile } from 'node:fs/promises';
import { test as base, type Page } from '@playwright/test';
import type { App } from './app';
import { draw } from '../phone/drawing/draw';
import type { Phone } from '../phone/phone';
import { BrowserApp, playInBrowser } from './browserApp';
import { PhoneApp, playInDevelopment, playOnPhone } from './phoneApp';

// A walk runs in every Playwright project, unless one of these follows its name.

/**
 * For walks that need the browser: its `page`, what is drawn there, or one of the sample's other
 * apps, which no release contains.
 */
export const inBrowser = { tag: '@browser' };
/** For walks that need a phone. */
export const onPhones = { tag: '@phones' };
/** For walks with a development build on a phone. */
export const inDevelopment = { tag: '@development' };

/** How to run the walks of each project in playwright.config.mts. */
const runners: Readonly<Record<string, typeof playInBrowser>> = {
  browser: playInBrowser,
  android: playOnPhone('android'),
  ios: playOnPhone('ios'),
  development: playInDevelopment,
};

interface Fixtures {
  /** The app, not started yet. */
  app: App;
  page: Page;
  /** The simulated phone: a walk may change its settings, call it or send it a message. */
  phone: Phone;
}

interface WorkerFixtures {
  newApp: () => Promise<App>;
}

export const test = base.extend<Fixtures, WorkerFixtures>({
  newApp: [
    async ({}, play, { project }) => {
      await runners[project.name]!(`${process.env['APP_BUILDS']}/${project.name}`, play);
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
      // Playwright saves a screenshot of what the browser shows last.
      if (app instanceof PhoneApp && app.phone.isRunning) await draw(app.phone);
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
