import { spawn, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { cp, readFile, symlink, writeFile } from 'node:fs/promises';
import { join, relative, sep } from 'node:path';
import { expect } from '@playwright/test';
import { root } from '../tools/support/run.mjs';
import { withFolder } from '../tools/support/withApp.mjs';
import { inBrowser, test } from './support/test';

const NOT_COPIED = /^(\.git|android|dist.*|ios|node_modules|scenes|test-results)$/;

/** The walk changes files, which must not be those that somebody is working on. */
async function copyProject(folder: string): Promise<void> {
  await cp(root, folder, {
    recursive: true,
    filter: (path) => !NOT_COPIED.test(relative(root, path).split(sep)[0]!),
  });
  await symlink(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');
}

/** The URL of the app, which `npm start` prints. */
const urlOf = (server: ChildProcess): Promise<string> =>
  new Promise((resolve, reject) => {
    server.on('exit', () => reject(new Error('The app has not started.')));
    server.stdout!.on('data', (output) => {
      const [url] = /http:\S+/.exec(String(output)) ?? [];
      if (url) resolve(url);
    });
  });

async function change(file: string, text: string, other: string): Promise<void> {
  const code = await readFile(file, 'utf8');
  expect(code).toContain(text);
  await writeFile(file, code.replace(text, other));
}

test('a change of the code shows at once, on the same screen', inBrowser, ({ app, page }) =>
  withFolder(async (folder) => {
    await copyProject(folder);
    const server = spawn(process.execPath, ['tools/start.mjs'], {
      cwd: folder,
      env: { ...process.env, BROWSER: 'none' },
      stdio: ['ignore', 'pipe', 'inherit'],
    });

    try {
      await app.open(await urlOf(server));
      await app.go('more', /^read$/, 'experts', /^Amina/);
      const name = await page.getByText(/^AMINA/).elementHandle();

      const person = join(folder, 'extensions/mavlin.people/app/components/PersonDetails.tsx');
      await change(person, '{person.profession}', 'Ask me anything');
      await app.sees('Ask me anything');
      // The element is still the same one, so the screen keeps its scroll position and its
      // fields.
      expect(await name!.evaluate((element) => element.isConnected)).toBe(true);

      await app.back();
      await app.back();
      await app.back();
      await app.go(/^me$/, 'my profile');
      await app.write('Username or Email', 'anna');

      const form = join(folder, 'extensions/mavlin.auth/app/components/LoginForm.tsx');
      await change(form, "title={text('logInButton')}", 'title="Let me in"');
      await app.sees('Let me in');
      await expect(page.getByLabel('Username or Email')).toHaveValue('anna');

      // This change reloads the page, which opens at the same screen.
      const texts = join(folder, 'extensions/mavlin.auth/app/texts.ts');
      await change(texts, 'Forgot Password?', 'Lost your key?');
      await app.sees('Lost your key?');
    } finally {
      // In this order: an open page would try to reach its server again.
      await app.close();
      if (server.kill()) await once(server, 'exit');
    }
  }),
);
