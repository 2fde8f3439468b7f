// While one works, `npm run check` only tells what is found here; `npm test` wants all of it.
import { I18n } from '@mavlin/core';
import { languages } from 'mavlin.i18n';
import { contentIn, getCategories, type Category } from '.';

/** Nobody chooses from a single one, so its name is never shown. */
const isChoice = ({ id, parent }: Category, _place: number, all: readonly Category[]) =>
  !!parent && all.some((other) => other.parent === parent && other.id !== id);

test.each(Object.keys(contentIn).filter((language) => language !== 'en'))(
  'who reads "%s" picks from categories in her language',
  async (language) => {
    I18n.translations = { [language]: await languages[language]!() };
    I18n.locale = language;
    const missing = (await getCategories())
      .filter(isChoice)
      .filter(({ id }) => !I18n.t(`mavlin.cms.categories.${id}`, { defaultValue: '' }))
      .map(
        ({ id, name }) =>
          `extensions/mavlin.i18n/app/tables/${language}.json: mavlin.cms.categories.${id} "${name}"`,
      );
    expect(missing).toEqual([]);
  },
);
