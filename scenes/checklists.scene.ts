import type { Scenes, Visit } from './visit';

const box = (app: Visit, name: RegExp) =>
  app.page.getByRole('checkbox', { name }).filter({ visible: true });

const FOLIC_ACID = /folic acid/;
const MIDWIFE = /Find a midwife/;

const send = (app: Visit) =>
  app.page.getByRole('button', { name: 'Submit', exact: true }).last().click();

export const scenes: Scenes = {
  'what is ticked is still there after a reload, saved or not, and in the other list that shows it':
    async (app) => {
      await app.open('/?configuration=pages');
      await app.tab('my list');
      await box(app, FOLIC_ACID).click();
      await app.tap('Save');
      await box(app, MIDWIFE).click();
      await app.picture('a checklist with a change');
      await app.reload();
      await app.tab('our list');
      await box(app, FOLIC_ACID).and(app.page.locator('[aria-checked=true]')).waitFor();
      await box(app, MIDWIFE).and(app.page.locator('[aria-checked=true]')).waitFor();
    },

  'a list is submitted once, after a question, for good': async (app) => {
    await app.open('/?configuration=pages');
    await app.tab('my list');
    await box(app, FOLIC_ACID).click();
    await app.tap('Submit');
    await app.sees('Progress Submission');
    await app.picture('submit or not');
    await app.tap('Go back');
    await box(app, FOLIC_ACID).click();
    await app.tap('Submit');
    await send(app);
    await app.page.getByText('Save', { exact: true }).waitFor({ state: 'detached' });
    await app.picture('a submitted checklist');
    await app.page.waitForTimeout(1500);
    await app.reload();
    await app.tab('my list');
    await box(app, FOLIC_ACID).and(app.page.locator('[aria-disabled=true]')).waitFor();
  },

  'a submitted list thanks, and says whom to ask': async (app) => {
    await app.open('/?configuration=pages');
    await app.tap('checklist with a plain thank you');
    await app.sees('The first three months');
    await app.tap('Submit');
    await send(app);
    await app.sees('We have got your list');
    await app.picture('thanks for a checklist');
    await app.tap('Go back');
    await app.sees('Help');
  },

  'a list that could not be loaded offers to try again, and nothing to submit': async (app) => {
    app.expectError(/Failed to load resource/);
    await app.open('/?configuration=pages');
    await app.behave('failing', 'cms');
    await app.tab('my list');
    await app.sees('TRY AGAIN');
    await app.picture('a checklist that could not be loaded');
    if (await app.page.getByText('Submit').filter({ visible: true }).count()) {
      throw new Error('Nothing can be submitted yet, but the button is there.');
    }
    await app.behave('normal');
    await app.tap('TRY AGAIN');
    await app.sees('Submit');
  },
};
