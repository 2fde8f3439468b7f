import { htmlToText } from '@mavlin/ui';

/**
 * Whether a plain or HTML text is visible. Editors leave behind empty elements and zero-width
 * characters, and imported content may have any type.
 */
export const hasText = (given: unknown): given is string =>
  typeof given === 'string' &&
  !!htmlToText(given)
    .replace(/[\u200B-\u200D\uFEFF]/g, '')
    .trim();
