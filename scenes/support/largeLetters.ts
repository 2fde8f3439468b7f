import type { Page } from '@playwright/test';

/** As phones offer them. */
const LARGE = 2;

/** Headers and tab bars stay as high as they are: there letters grow less. */
const OWN_SIZE = '[role=tablist] *, [role=heading][aria-level="1"]';

/**
 * Draws the page as a phone does for who has chosen large letters, until what it returns is called.
 */
export async function enlargeLetters(page: Page): Promise<() => Promise<void>> {
  await page.evaluate(
    ([scale, ownSize]) => {
      const texts = [...document.querySelectorAll<HTMLElement>('[dir], [dir] *')].filter(
        (text) => text.clientWidth > 0 && !text.matches(ownSize),
      );
      // Read before any of them changes: the inner ones inherit from the outer.
      const styles = texts.map((text) => {
        const { fontSize, lineHeight, whiteSpace } = getComputedStyle(text);
        return {
          'font-size': `${parseFloat(fontSize) * scale}px`,
          'line-height': `${parseFloat(lineHeight) * scale}px`,
          // With large letters the kit sets no limit to the lines.
          'white-space': whiteSpace === 'nowrap' ? 'pre-wrap' : whiteSpace,
          '-webkit-line-clamp': 'none',
        };
      });

      texts.forEach((text, place) => {
        text.dataset['before'] = text.style.cssText;
        for (const [name, value] of Object.entries(styles[place]!)) {
          text.style.setProperty(name, value, 'important');
        }
      });
    },
    [LARGE, OWN_SIZE] as const,
  );

  return () =>
    page.evaluate(() => {
      for (const text of document.querySelectorAll<HTMLElement>('[data-before]')) {
        text.style.cssText = text.dataset['before']!;
        delete text.dataset['before'];
      }
    });
}

/** Texts of which a part can't be seen, wherever one scrolls. */
export const findCutTexts = (page: Page): Promise<readonly string[]> =>
  page.evaluate(() => {
    /** A letter may reach that far out of its line without being cut. */
    const TOLERANCE = 4;

    function isCut(text: Element): boolean {
      const letters = document.createRange();
      letters.selectNodeContents(text);
      const { top, bottom } = letters.getBoundingClientRect();

      for (let around: Element | null = text; around; around = around.parentElement) {
        const { overflowY } = getComputedStyle(around);
        if (overflowY === 'auto' || overflowY === 'scroll') return false;
        const box = around.getBoundingClientRect();
        const isOutside = top < box.top - TOLERANCE || bottom > box.bottom + TOLERANCE;
        if (overflowY !== 'visible' && isOutside) return true;
      }

      return false;
    }

    return [...document.querySelectorAll<HTMLElement>('[dir]')]
      .filter(
        (text) => text.clientWidth > 0 && !!text.textContent && !text.closest('[role=tablist]'),
      )
      .filter(isCut)
      .map((text) => text.textContent);
  });
