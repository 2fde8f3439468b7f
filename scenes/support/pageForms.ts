import type { App } from './app';

/** Opens one of the forms that ?configuration=pages lists. */
export async function openForm(app: App, title: string): Promise<void> {
  await app.open('/?configuration=pages');
  await app.tap(new RegExp(`^${title}$`));
}
