import type { Page } from '@playwright/test';
import type { App } from './support/app';
import { inBrowser, test } from './support/test';

const ENTRIES = ['mornings', 'evenings', 'weeks', 'faults', 'hide evenings', 'nights', 'rooms'];
/** Without its bottom border, which the top border of a list may cover. */
const HEADER = 55;

const openFolder = (app: App, layout: string, settings: object, header: object = {}) =>
  app.open(
    `/?${String(new URLSearchParams({ configuration: 'walk', layout, settings: JSON.stringify(settings), header: JSON.stringify(header) }))}`,
  );

interface Box {
  name: string;
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** The boxes of all entries in the folder, each with those of its name and picture. */
const getBoxes = (page: Page): Promise<readonly (Box & { parts: readonly Box[] })[]> =>
  page.evaluate((names) => {
    const boxOf = (name: string, element: Element): Box => {
      const { left, top, right, bottom } = element.getBoundingClientRect();
      return { name, left, top, right, bottom };
    };

    return names.map((name) => {
      const entry = document.querySelector(`[role=button][aria-label="${name}"]`)!;
      const parts = [...entry.querySelectorAll('img, [dir]')].map((part) =>
        boxOf(part.tagName === 'IMG' ? 'picture' : 'name', part),
      );
      return { ...boxOf(name, entry), parts };
    });
  }, ENTRIES);

function check(isRight: boolean, message: string): void {
  if (!isRight) throw new Error(message);
}

const isWithin = (inner: Box, outer: Omit<Box, 'name'>): boolean =>
  inner.left > outer.left - 1 &&
  inner.top > outer.top - 1 &&
  inner.right < outer.right + 1 &&
  inner.bottom < outer.bottom + 1;

const isApart = (one: Box, other: Box): boolean =>
  one.right < other.left + 1 ||
  other.right < one.left + 1 ||
  one.bottom < other.top + 1 ||
  other.bottom < one.top + 1;

const looks: Readonly<Record<string, object>> = {
  grid: {},
  'grid, large icons in two columns': { cols: 2, iconSize: 'large', marginSize: 'comfortable' },
  'grid, no size for its icons': { iconSize: '' },
  list: {},
  'list, no size for its icons': { iconSize: '' },
  'list, no icons': { showIcon: false, inItemAlignment: 'right', topOffset: 40 },
  cards: {},
  'cards, full width': {
    cardHeight: 'small',
    itemGutter: 'noGutter',
    isFullWidth: true,
    textSize: 'medium',
  },
  tiles: {},
  'tiles, no gaps': { itemGutter: 'noGutter', textSize: 'medium', itemText: 'topRight' },
};

for (const [look, settings] of Object.entries(looks)) {
  test(`a folder shows every entry whole: ${look}`, inBrowser, async ({ app, page }) => {
    await openFolder(app, look.split(',')[0]!, settings);
    await app.sees('rooms');
    await app.picture(`folder, ${look}`);
    const boxes = await getBoxes(page);
    for (const box of boxes) {
      check(
        isWithin(box, { left: 0, top: HEADER, right: 375, bottom: Infinity }),
        `"${box.name}" is cut off: ${JSON.stringify(box)}`,
      );
      const other = boxes.find((one) => one !== box && !isApart(box, one));
      check(!other, `"${box.name}" and "${other?.name}" lie on each other.`);
      check(
        box.parts.some(({ name }) => name === 'name'),
        `"${box.name}" has no name.`,
      );
      for (const part of box.parts) {
        check(
          isWithin(part, box) && part.right - part.left > 16 && part.bottom - part.top > 10,
          `The ${part.name} of "${box.name}" is not in its place: ${JSON.stringify(part)}`,
        );
      }
    }
  });
}

test(
  'a picture in the header of the first folder takes the place of its title',
  inBrowser,
  async ({ app, page }) => {
    await openFolder(
      app,
      'list',
      {},
      {
        backgroundImage: 'https://media.nuvelle.example/flowers.webp',
        backgroundImageEnabledFirstScreen: true,
        showTitle: false,
        fitContainer: true,
      },
    );
    await app.sees('nights');
    await app.picture('header with a picture');
    const titles = page.getByRole('heading').filter({ visible: true, hasText: /./ });
    check(
      (await titles.count()) === 0,
      `Over the picture stands "${(await titles.allTextContents()).join()}".`,
    );
    await app.tap('nights');
    await titles.getByText('nights').waitFor();
  },
);

test(
  'what does not fit on the screen can be scrolled to or turned to',
  inBrowser,
  async ({ app, page }) => {
    const seesLast = () => page.getByRole('button', { name: 'rooms' }).click();
    for (const settings of [
      { cols: 1, iconSize: 'xxxl', scrollingDirection: 'horizontal' },
      { scrolling: 'paged', cols: 1, rows: 7, iconSize: 'xxxl' },
    ]) {
      await openFolder(app, 'grid', settings);
      await app.settles();
      await page.mouse.move(180, 400);
      await page.mouse.wheel(0, 2000);
      await seesLast();
      await app.sees('kitchen');
    }

    await openFolder(app, 'grid', {
      scrolling: 'paged',
      rows: 1,
      scrollingDirection: 'horizontal',
    });
    await app.sees('1 / 3');
    await app.picture('folder in pages');
    await page.mouse.move(180, 400);
    await page.mouse.wheel(800, 0);
    await app.sees('3 / 3');
    await seesLast();
    await app.sees('kitchen');
  },
);
