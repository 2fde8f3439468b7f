import { htmlToText } from '@mavlin/ui';

/**
 * Whether there is something to read, be it HTML or not. Editors leave behind elements without a
 * text, and letters without a width; what was imported may be anything.
 */
export const hasText = (given: unknown): given is string =>
  typeof given === 'string' &&
  !!htmlToText(given)
    .replace(/[\u200B-\u200D\uFEFF]/g, '')
    .trim();
