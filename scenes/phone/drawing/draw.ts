import { pathToFileURL } from 'node:url';
import type { Page } from '@playwright/test';
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { launchBrowser } from '../../../tools/support/browser.mjs';
import type { Phone } from '../phone';
import { Screen } from './Screen';

let opened: Promise<Page> | undefined;

async function open(): Promise<Page> {
  const browser = await launchBrowser();
  const page = await browser.newPage({ deviceScaleFactor: 2 });
  await page.goto(pathToFileURL('scenes/phone/drawing/screen.html').href);
  return page;
}

/** Draws the screen of a phone in a browser, which starts with the first one. */
export async function draw(phone: Phone): Promise<Page> {
  const page = await (opened ??= open());
  await page.setViewportSize(phone.device.screen);

  await page.evaluate(
    async (html) => {
      document.body.innerHTML = html;
      await document.fonts.ready;
      await Promise.allSettled([...document.images].map((image) => image.decode()));
    },
    renderToStaticMarkup(createElement(Screen, { phone })),
  );

  return page;
}

/** Ends the browser, if it has started. */
export async function stopDrawing(): Promise<void> {
  const page = await opened;
  await page?.context().browser()?.close();
  opened = undefined;
}
