import type { Page } from '@playwright/test';

/** Finds texts that lie over each other, or partly behind something else. */
export const findCoveredTexts = (page: Page): Promise<readonly string[]> =>
  page.evaluate(() => {
    const isOpaque = (element: Element) =>
      element.matches('img') || getComputedStyle(element).backgroundColor.startsWith('rgb(');

    /** Whether a text can be read at that point, or is behind something, or cut off. */
    function look(text: Element, x: number, y: number): 'read' | 'covered' | 'cut off' {
      const elements = document.elementsFromPoint(x, y);
      if (!elements.includes(text)) return 'cut off';
      const above = elements.slice(0, elements.indexOf(text));
      return above.some(isOpaque) ? 'covered' : 'read';
    }

    const texts = [...document.querySelectorAll('span')]
      .filter((text) => text.textContent.trim() && text.checkVisibility({ opacityProperty: true }))
      .map((text) => {
        const { left, right, top, bottom } = text.getBoundingClientRect();
        const middle = (top + bottom) / 2;
        const places = [left + 2, (left + right) / 2, right - 2];
        const found = places.map((x) => look(text, x, middle));
        // Lines may be higher than their letters.
        const half = 0.4 * parseFloat(getComputedStyle(text).fontSize);
        return { text, left, right, top: middle - half, bottom: middle + half, found };
      })
      .filter(({ found }) => found.includes('read'));

    const partlyCovered = texts
      .filter(({ found }) => found.includes('covered'))
      .map(({ text }) => `"${text.textContent}" is partly covered`);

    const overlapping = texts.flatMap((one, index) =>
      texts
        .slice(index + 1)
        .filter(
          (other) =>
            one.text.parentElement !== other.text.parentElement &&
            Math.min(one.right, other.right) - Math.max(one.left, other.left) > 2 &&
            Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 2,
        )
        .map((other) => `"${one.text.textContent}" lies over "${other.text.textContent}"`),
    );

    return [...partlyCovered, ...overlapping];
  });
