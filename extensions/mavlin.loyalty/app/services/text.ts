import { I18n, type TextOptions } from '@mavlin/core';
import { ext } from '../ext';
import type { en } from '../texts';

export const text = (key: keyof (typeof en)['mavlin']['loyalty'], values?: TextOptions): string =>
  I18n.t(ext(key), values);
