import type { Page } from '@playwright/test';
import { inBrowser, test } from './support/test';

const box = (page: Page, name: RegExp) =>
  page.getByRole('checkbox', { name }).filter({ visible: true });

const FOLIC_ACID = /folic acid/;
const MIDWIFE = /Find a midwife/;

const send = (page: Page) =>
  page.getByRole('button', { name: 'Submit', exact: true }).last().click();

test(
  'what is ticked is still there after a reload, saved or not, and in the other list that shows it',
  inBrowser,
  async ({ app, page }) => {
    await app.open('/?configuration=pages');
    await app.tab('my list');
    await box(page, FOLIC_ACID).click();
    await app.tap('Save');
    await box(page, MIDWIFE).click();
    await app.picture('a checklist with a change');
    await app.restart();
    await app.tab('our list');
    await box(page, FOLIC_ACID).and(page.locator('[aria-checked=true]')).waitFor();
    await box(page, MIDWIFE).and(page.locator('[aria-checked=true]')).waitFor();
  },
);

test('what is ticked in the list for her pregnancy is still there after a restart', async ({
  app,
}) => {
  await app.open();
  await app.go(/I'm pregnant/, 'my checklist');
  await app.tick(FOLIC_ACID);
  await app.isOn(FOLIC_ACID);
  await app.restart();
  await app.go(/I'm pregnant/, 'my checklist');
  await app.isOn(FOLIC_ACID);
});

test('a list is submitted only once, after a confirmation', inBrowser, async ({ app, page }) => {
  await app.open('/?configuration=pages');
  await app.tab('my list');
  await box(page, FOLIC_ACID).click();
  await app.tap('Submit');
  await app.sees('Progress Submission');
  await app.picture('submit or not');
  await app.tap('Go back');
  await box(page, FOLIC_ACID).click();
  await app.tap('Submit');
  await send(page);
  await page.getByText('Save', { exact: true }).waitFor({ state: 'detached' });
  await app.picture('a submitted checklist');
  await app.restart();
  await app.tab('my list');
  await box(page, FOLIC_ACID).and(page.locator('[aria-disabled=true]')).waitFor();
});

test('a submitted list shows thanks and a contact', inBrowser, async ({ app, page }) => {
  await app.open('/?configuration=pages');
  await app.tap('checklist with a plain thank you');
  await app.sees('The first three months');
  await app.tap('Submit');
  await send(page);
  await app.sees('We have got your list');
  await app.picture('thanks for a checklist');
  await app.tap('Go back');
  await app.sees('Help');
});

test(
  'a list that could not be loaded offers to try again, and nothing to submit',
  inBrowser,
  async ({ app, page }) => {
    app.expectError(/Failed to load resource/);
    await app.open('/?configuration=pages');
    await app.behave('failing', 'cms');
    await app.tab('my list');
    await app.sees('TRY AGAIN');
    await app.picture('a checklist that could not be loaded');
    if (await page.getByText('Submit').filter({ visible: true }).count()) {
      throw new Error('Nothing can be submitted yet, but the button is there.');
    }
    await app.behave('normal');
    await app.tap('TRY AGAIN');
    await app.sees('Submit');
  },
);
