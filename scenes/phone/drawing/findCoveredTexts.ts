import type { Page } from '@playwright/test';

/** Finds texts that lie over each other. */
export const findCoveredTexts = (page: Page): Promise<readonly string[]> =>
  page.evaluate(() => {
    const isOpaque = (element: Element) =>
      element.matches('img') || getComputedStyle(element).backgroundColor.startsWith('rgb(');

    /** Whether the text is neither cut off at that point nor behind something. */
    function canBeRead(text: Element, x: number, y: number): boolean {
      const elements = document.elementsFromPoint(x, y);
      const index = elements.indexOf(text);
      return index >= 0 && !elements.slice(0, index).some(isOpaque);
    }

    const texts = [...document.querySelectorAll('span')]
      .filter((text) => text.textContent.trim() && text.checkVisibility({ opacityProperty: true }))
      .map((text) => {
        const { left, right, top, bottom } = text.getBoundingClientRect();
        const middle = (top + bottom) / 2;
        // Lines may be higher than their letters.
        const half = 0.4 * parseFloat(getComputedStyle(text).fontSize);
        return { text, left, right, middle, top: middle - half, bottom: middle + half };
      })
      .filter(({ text, left, right, middle }) =>
        [left + 2, (left + right) / 2, right - 2].some((x) => canBeRead(text, x, middle)),
      );

    type Place = (typeof texts)[number];

    const overlap = (one: Place, other: Place) =>
      one.text.parentElement !== other.text.parentElement &&
      Math.min(one.right, other.right) - Math.max(one.left, other.left) > 2 &&
      Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 2;

    return texts.flatMap((one, index) =>
      texts
        .slice(index + 1)
        .filter((other) => overlap(one, other))
        .map(
          (other) => `"${one.text.textContent}" and "${other.text.textContent}" cover each other`,
        ),
    );
  });
