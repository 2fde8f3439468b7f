import type { KeyboardEvent } from 'react';

const pressWith = (key: string) => ({
  onKeyDownCapture: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== key || event.target !== event.currentTarget) return;
    // Else the space bar also scrolls the page.
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
});

const space = pressWith(' ');
const enter = pressWith('Enter');

/**
 * The toolkit hears the space bar for buttons alone, so not for tabs and choices, and Enter for all
 * but links.
 */
export const pressKeys = (role: string): object | undefined =>
  role === 'button' ? undefined : role === 'link' ? enter : space;
