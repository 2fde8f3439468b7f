import type { Visit } from './visit';

/** Opens one of the forms that ?configuration=pages lists. */
export async function openForm(app: Visit, title: string): Promise<void> {
  await app.open('/?configuration=pages');
  await app.page.getByText(title, { exact: true }).click();
}
