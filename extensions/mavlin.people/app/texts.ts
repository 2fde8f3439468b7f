import { I18n, type TextOptions } from '@mavlin/core';
import { ext } from './ext';

export const en = {
  mavlin: {
    people: {
      waysToReach: 'Ways to reach {{name}}',
    },
  },
};

/** One of these texts, in the language of the moment. */
export const text = (key: keyof typeof en.mavlin.people, options?: TextOptions): string =>
  I18n.t(ext(key), options);
