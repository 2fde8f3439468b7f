import { join } from 'node:path';
import type { Locator, Page } from 'playwright-core';

export type Scene = (app: Visit) => Promise<void>;
/** What a scene file exports: each sentence with the walk that proves it. */
export type Scenes = Readonly<Record<string, Scene>>;

type Sample = NonNullable<Window['sample']>;

/** Long enough for a machine that does much else. */
const LONGEST_WAIT_MS = 30_000;

/** A camera that looks at a picture. */
function lookAt(address: string): void {
  navigator.permissions.query = () => Promise.resolve({ state: 'granted' } as PermissionStatus);

  navigator.mediaDevices.getUserMedia = async () => {
    const picture = new Image();
    picture.src = address;
    await picture.decode();
    const { width, height } = picture;
    const view = Object.assign(document.createElement('canvas'), { width, height });

    setInterval(() => {
      view.getContext('2d')!.drawImage(picture, 0, 0);
    }, 100);

    return view.captureStream();
  };
}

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

  /** Taps one after the other. */
  async go(...places: (string | RegExp)[]): Promise<void> {
    for (const place of places) await this.tap(place);
  }

  tab = (name: string | RegExp): Promise<void> =>
    this.page.getByRole('tab', { name, exact: true }).click();

  /** The button in the header of the screen in front. */
  back = (): Promise<void> =>
    this.page
      .getByRole('button', { name: 'Back', exact: true })
      .filter({ visible: true })
      .last()
      .click();

  /** A text of the web page that is open inside the app. */
  inPage = (text: string | RegExp): Locator =>
    this.page.frameLocator('iframe').getByText(text).first();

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

  /** From now on that sample service behaves so, or all of them do: see sample/switches.ts. */
  behave = (...how: Parameters<Sample['behave']>): Promise<void> =>
    this.page.evaluate((given) => {
      window.sample!.behave(...given);
    }, how);

  /**
   * A push message reaches the open app, or she has pressed it (`opened`). Its action says where it
   * leads.
   */
  async push(kind: 'received' | 'opened', action: object, texts: object = {}): Promise<void> {
    const message = { data: { ...texts, action: JSON.stringify(action) } };

    await this.page.evaluate(
      ([what, how]) => {
        (globalThis as unknown as { push: (...given: unknown[]) => void }).push(what, how);
      },
      [message, kind] as const,
    );
  }

  /** The next page that is opened has a camera, which looks at that picture. */
  cameraSees = (address: string): Promise<unknown> => this.page.addInitScript(lookAt, address);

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
