import type { Scenes, Visit } from './visit';

const isChosen = (app: Visit, name: string) =>
  app.page.getByRole('radio', { name, checked: true }).waitFor();

/** Each language by its own name, and what its first and last tab are called. */
const languages = [
  ['en', 'English', 'home', 'more'],
  ['sv', 'Svenska', 'hem', 'mer'],
  ['hi', 'हिन्दी', 'होम', 'और भी'],
  ['es', 'Español', 'inicio', 'más'],
  ['bn', 'বাংলা', 'হোম', 'আরও'],
] as const;

const speaks =
  ([code, name, first, last]: (typeof languages)[number]) =>
  async (app: Visit) => {
    const tab = (title: string) => app.page.getByRole('tab', { name: title, exact: true });
    await app.open();
    await app.go('more', /^me$/, 'language', name);
    await isChosen(app, name);
    await tab(first).click();
    await app.picture(`${code} home`);
    await app.reload();
    await tab(last).click();
    await app.picture(`${code} more`);
  };

async function openLook(app: Visit): Promise<void> {
  await app.go('more', /^me$/, 'look');
}

const looks = (theme: string) => async (app: Visit) => {
  await app.open();
  await openLook(app);
  await app.tap(theme);
  await app.tap('Restart');
  await app.sees('Here for you, from the first weeks on');
  await app.picture(`${theme} home`);
  await openLook(app);
  await isChosen(app, theme);
  await app.picture(`${theme} look`);
};

export const scenes: Scenes = {
  ...Object.fromEntries(
    languages.map((language) => [
      `the app speaks ${language[1]}, after a restart too`,
      speaks(language),
    ]),
  ),
  ...Object.fromEntries(
    ['Sea', 'Night', 'Rose'].map((theme) => [
      `the app looks as she chose, after a restart too: ${theme}`,
      looks(theme),
    ]),
  ),
};
