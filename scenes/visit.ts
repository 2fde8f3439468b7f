import { join } from 'node:path';
import type { Locator, Page } from 'playwright-core';

export type Scene = (app: Visit) => Promise<void>;
/** What a scene file exports: each sentence with the walk that proves it. */
export type Scenes = Readonly<Record<string, Scene>>;

/** Long enough for a machine that does much else. */
const LONGEST_WAIT_MS = 30_000;

/**
 * One person's visit to the app, in a browser of her own. Everything is found as she would: by its
 * text or its label.
 */
export class Visit {
  readonly console: string[] = [];
  readonly faults: string[] = [];
  private readonly expected: RegExp[] = [];

  constructor(
    readonly page: Page,
    readonly address: string,
    private readonly pictures: string,
  ) {
    page.setDefaultTimeout(LONGEST_WAIT_MS);

    page.on('console', (line) => {
      this.note(line.type(), `${line.text()} ${line.location().url}`);
    });

    page.on('pageerror', (error) => {
      this.note('error', error.stack ?? error.message);
    });
  }

  private note(kind: string, text: string): void {
    this.console.push(`[${kind}] ${text}`);
    if (kind === 'error' && !this.expected.some((pattern) => pattern.test(text))) {
      this.faults.push(text);
    }
  }

  /** Errors in the console fail a scene, save those it announces. */
  expectError(pattern: RegExp): void {
    this.expected.push(pattern);
  }

  async open(path = '/'): Promise<void> {
    await this.page.goto(this.address + path);
    await this.started();
  }

  async reload(): Promise<void> {
    await this.page.reload();
    await this.started();
  }

  private readonly started = () =>
    this.page.waitForFunction(() => performance.getEntriesByName('first screen').length > 0);

  find(what: string | RegExp): Locator {
    return this.page
      .getByText(what)
      .or(this.page.getByLabel(what))
      .filter({ visible: true })
      .last();
  }

  sees = (what: string | RegExp): Promise<void> => this.find(what).waitFor();
  tap = (what: string | RegExp): Promise<void> => this.find(what).click();

  write = (field: string | RegExp, text: string): Promise<void> =>
    this.page
      .getByLabel(field)
      .or(this.page.getByPlaceholder(field))
      .filter({ visible: true })
      .last()
      .fill(text);

  /**
   * Waits until the last of its kind that the app has handed to the device (see
   * packages/device/record.web.ts) is this.
   */
  async handedOver(kind: 'opened' | 'shared', what: RegExp): Promise<void> {
    const isLast = ([list, pattern]: [string, RegExp]) => {
      const { device } = globalThis as unknown as { device?: Record<string, unknown[]> };
      return pattern.test(JSON.stringify(device?.[list]?.at(-1) ?? ''));
    };

    await this.page.waitForFunction(isLast, [kind, what] as [string, RegExp]);
  }

  async logIn(name = 'anna', password = 'sleepwell'): Promise<void> {
    await this.write('Username or Email', name);
    await this.write(/^Password$/, password);
    await this.tap('Log In');
  }

  /**
   * Waits until nothing on the page changes any more, or has changed for long: some things never
   * rest.
   */
  async settles(): Promise<void> {
    await this.page.evaluate(
      ([stillMs, longestMs]) =>
        new Promise<void>((resolve) => {
          let timer = setTimeout(resolve, stillMs);

          new MutationObserver(() => {
            clearTimeout(timer);
            timer = setTimeout(resolve, stillMs);
          }).observe(document, {
            subtree: true,
            childList: true,
            attributes: true,
            characterData: true,
          });

          setTimeout(resolve, longestMs);
        }),
      [300, 3000] as const,
    );
  }

  /** A screenshot, in the folder that the run names at its end. */
  async picture(name: string): Promise<string> {
    const path = join(this.pictures, `${name.replace(/\W+/g, '-')}.png`);
    // Pictures arrive a little after the texts; some never do.
    const areThere = () =>
      [...document.images].every(
        (image) => image.complete || image.getBoundingClientRect().top > window.innerHeight,
      );
    await this.page.waitForFunction(areThere, undefined, { timeout: 3000 }).catch(() => {});
    await this.page.waitForTimeout(250);
    await this.page.screenshot({ path });

    return path;
  }
}
