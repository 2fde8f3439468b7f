import { test } from './support/test';

// Each language with the titles of its first and last tab.
for (const [code, name, first, last] of [
  ['en', 'English', 'home', 'more'],
  ['sv', 'Svenska', 'hem', 'mer'],
  ['hi', 'हिन्दी', 'होम', 'और भी'],
  ['es', 'Español', 'inicio', 'más'],
  ['bn', 'বাংলা', 'হোম', 'আরও'],
] as const) {
  test(`the app speaks ${name}, after a restart too`, async ({ app }) => {
    await app.open();
    await app.go('more', /^me$/, 'language', name);
    await app.isOn(name);
    await app.tab(first);
    await app.picture(`${code} home`);
    await app.restart();
    await app.tab(last);
    await app.picture(`${code} more`);
  });
}

for (const theme of ['Sea', 'Night', 'Rose']) {
  test(`the app looks as she chose, after a restart too: ${theme}`, async ({ app }) => {
    await app.open();
    await app.go('more', /^me$/, 'look', theme);
    await app.tap('Restart');
    await app.sees('Here for you, from the first weeks on');
    await app.picture(`${theme} home`);
    await app.go('more', /^me$/, 'look');
    await app.isOn(theme);
    await app.picture(`${theme} look`);
  });
}
