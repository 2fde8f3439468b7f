import type { Page } from '@playwright/test';

/** The largest scale that phones offer. */
const LARGE = 2;

/**
 * Enlarges all texts of the page, as a phone with large letters does, also those that are rendered
 * later. Returns a function that restores them.
 */
export async function enlargeLetters(page: Page): Promise<() => Promise<void>> {
  const before = await page.evaluateHandle((scale) => {
    const { sheet } = document.querySelector<HTMLStyleElement>('#react-native-stylesheet')!;
    const rules = [...sheet!.cssRules].filter((rule) => rule instanceof CSSStyleRule);

    const enlarge = ({ style }: CSSStyleRule) => {
      for (const name of ['fontSize', 'lineHeight'] as const) {
        if (style[name].endsWith('px')) style[name] = `${parseFloat(style[name]) * scale}px`;
      }

      if (style.whiteSpace === 'nowrap') style.whiteSpace = 'pre-wrap';
    };

    const texts = rules.map((rule) => {
      const text = rule.style.cssText;
      enlarge(rule);
      return { rule, text };
    });

    // With large letters, the UI kit sets no limit to the number of lines.
    const noLimit = document.createElement('style');
    noLimit.textContent = '* { -webkit-line-clamp: none !important; }';
    document.head.append(noLimit);

    return { texts, noLimit };
  }, LARGE);

  return () =>
    before.evaluate(({ texts, noLimit }) => {
      for (const { rule, text } of texts) rule.style.cssText = text;
      noLimit.remove();
    });
}

/**
 * Texts that are cut off, and can't be scrolled into view. Tab bars and titles don't count: their
 * letters grow less on a phone.
 */
export const findCutTexts = (page: Page): Promise<readonly string[]> =>
  page.evaluate(() => {
    /** Letters may reach out of their line by so many pixels. */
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
      .filter((text) => text.clientWidth > 0 && text.textContent.trim() !== '')
      .filter((text) => !text.closest('[role=tablist], [role=heading][aria-level="1"]'))
      .filter(isCut)
      .map((text) => text.textContent);
  });
