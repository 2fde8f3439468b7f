import type { Page } from '@playwright/test';

/** Texts, icons and switches whose contrast with their background is below 3 to 1. */
export const findLowContrast = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const MINIMUM = 3;

    type Color = readonly [red: number, green: number, blue: number, alpha: number];

    // A canvas can read a colour in any CSS notation.
    const pen = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;

    function read(color: string): Color {
      pen.clearRect(0, 0, 1, 1);
      pen.fillStyle = color;
      pen.fillRect(0, 0, 1, 1);
      const [red, green, blue, alpha] = pen.getImageData(0, 0, 1, 1).data;
      return [red!, green!, blue!, alpha! / 255];
    }

    const lay = (above: Color, below: Color): Color => {
      const mix = (place: 0 | 1 | 2) => above[place] * above[3] + below[place] * (1 - above[3]);
      return [mix(0), mix(1), mix(2), 1];
    };

    // In the order of the document, in which they are also painted.
    const layers = [...document.querySelectorAll('html, body *')].map((element) => ({
      element,
      box: element.getBoundingClientRect(),
      style: getComputedStyle(element),
    }));

    /** The colour behind an element, or `undefined` if there is a picture. */
    function backgroundOf(drawn: Element): Color | undefined {
      const { x, y, width, height } = drawn.getBoundingClientRect();
      const [across, down] = [x + width / 2, y + height / 2];
      const end = layers.findIndex(({ element }) => element === drawn) + 1;
      const veils: Color[] = [];

      for (const { element, box, style } of layers.slice(0, end).reverse()) {
        const covers =
          box.left <= across && across <= box.right && box.top <= down && down <= box.bottom;
        if (!covers || style.visibility === 'hidden') continue;
        if (element.matches('img, video') || style.backgroundImage !== 'none') return undefined;
        const color = read(style.backgroundColor);
        if (color[3] === 1) return veils.reduceRight((below, veil) => lay(veil, below), color);
        if (color[3] > 0) veils.push(color);
      }

      return veils.reduceRight((below, veil) => lay(veil, below), read('white'));
    }

    function luminance(color: Color): number {
      const [red, green, blue] = color.slice(0, 3).map((part) => {
        const share = part / 255;
        return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
      });
      return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
    }

    function contrast(one: Color, other: Color): number {
      const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b);
      return (light! + 0.05) / (dark! + 0.05);
    }

    const isSeen = (element: Element): boolean => {
      const { x, y, width, height } = element.getBoundingClientRect();
      const top = document.elementFromPoint(x + width / 2, y + height / 2);
      return (
        element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
        !!top &&
        (top.contains(element) || element.contains(top) || top.parentElement!.contains(element))
      );
    };

    const texts = [...document.querySelectorAll('body *')]
      .filter((element) =>
        [...element.childNodes].some(
          (node) => node.nodeType === Node.TEXT_NODE && node.textContent!.trim(),
        ),
      )
      .map((element) => ({
        element,
        ink: getComputedStyle(element).color,
        what: element.textContent!.trim(),
      }));

    const icons = [...document.querySelectorAll('svg path')].map((element) => ({
      element,
      ink: getComputedStyle(element).stroke,
      what: `the icon of "${element.closest('[aria-label]')?.getAttribute('aria-label') ?? ''}"`,
    }));

    const switches = [...document.querySelectorAll('[role=switch]:checked')].map((element) => ({
      element: element.parentElement!,
      ink: getComputedStyle(element.previousElementSibling!).backgroundColor,
      what: `the switch "${element.getAttribute('aria-label')}"`,
    }));

    return [...texts, ...icons, ...switches]
      .filter(({ element, ink }) => ink !== 'none' && isSeen(element))
      .flatMap(({ element, ink, what }) => {
        const background = backgroundOf(element);
        if (!background) return [];
        const ratio = contrast(lay(read(ink), background), background);
        return ratio < MINIMUM ? [`${what}: ${ink}, ${ratio.toFixed(1)} to 1`] : [];
      });
  });
