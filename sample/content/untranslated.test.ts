// While one works, `npm run check` only tells what is found here; `npm test` wants all of it.
import { categoryNamesIn, getCategories, type Category } from '.';

/** Nobody chooses from a single one, so its name is never shown. */
const isChoice = ({ id, parent }: Category, _place: number, all: readonly Category[]) =>
  !!parent && all.some((other) => other.parent === parent && other.id !== id);

test.each(Object.entries(categoryNamesIn))(
  'who reads "%s" picks from categories in her language',
  async (language, load) => {
    const names = await load();
    const missing = (await getCategories())
      .filter(isChoice)
      .filter(({ id }) => !names[id])
      .map(({ id, name }) => `sample/content/${language}/categories.ts: ${id} "${name}"`);
    expect(missing).toEqual([]);
  },
);
