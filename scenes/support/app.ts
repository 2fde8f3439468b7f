import { test } from '@playwright/test';

type Behave = NonNullable<Window['sample']>['behave'];

/**
 * The app as one person uses it: what a walk can do in the browser and on phones alike. Everything
 * is found by its text or label.
 */
export abstract class App {
  /** The lines of the console. */
  readonly log: string[] = [];
  /** Errors in the console that the walk didn't expect. They fail it. */
  readonly errors: string[] = [];
  private readonly expected: RegExp[] = [];

  /** Adds a line of the console. */
  protected note(kind: string, text: string): void {
    this.log.push(`[${kind}] ${text}`);
    if (kind === 'error' && !this.expected.some((pattern) => pattern.test(text))) {
      this.errors.push(text);
    }
  }

  /** Errors in the console fail a walk, except for those that match such a pattern. */
  expectError(pattern: RegExp): void {
    this.expected.push(pattern);
  }

  /** Starts the app. The parameters of the URL are in sample/README.md. */
  abstract open(url?: string): Promise<void>;

  /** Ends the app and starts it again, with the data that it has saved. */
  abstract restart(): Promise<void>;

  /** Ends the app for good. */
  abstract close(): Promise<void>;

  /** Waits until that text or label is visible. */
  abstract sees(what: string | RegExp): Promise<void>;

  /** Waits until that text or label is no longer visible. */
  abstract misses(what: string | RegExp): Promise<void>;

  /** Presses the checkbox, switch or radio button of that name. */
  abstract tick(name: string | RegExp): Promise<void>;

  /** Waits until the checkbox, switch or radio button of that name is on. */
  abstract isOn(name: string | RegExp): Promise<void>;

  abstract tap(what: string | RegExp): Promise<void>;

  /** Double-taps. */
  abstract tapTwice(what: string | RegExp): Promise<void>;

  /** Taps one after the other. */
  async go(...places: (string | RegExp)[]): Promise<void> {
    for (const place of places) await this.tap(place);
  }

  abstract tab(name: string | RegExp): Promise<void>;

  /** Presses the button with exactly that name. */
  abstract press(name: string): Promise<void>;

  /** Presses "Back" in the header. */
  back = (): Promise<void> => this.press('Back');

  /** Goes back with the button or gesture of the phone or the browser. */
  abstract goBack(): Promise<void>;

  /** Fills the field of that name. */
  abstract write(field: string | RegExp, text: string): Promise<void>;

  /** Presses a button that lets her choose a picture, and chooses one. */
  abstract choosePicture(button: string): Promise<void>;

  async logIn(name = 'anna', password = 'sleepwell'): Promise<void> {
    await this.write('Username or Email', name);
    await this.write(/^Password$/, password);
    await this.tap('Log In');
  }

  /**
   * Waits until the last link that the app has opened, or the last content that it has shared,
   * matches.
   */
  abstract handedOver(kind: 'opened' | 'shared', what: RegExp): Promise<void>;

  /** Makes sample services late, failing and so on: see sample/switches.ts. */
  abstract behave(...how: Parameters<Behave>): Promise<void>;

  /**
   * Sends a push message to the open app, or presses it (`opened`). Its action says where it leads.
   */
  abstract push(kind: 'received' | 'opened', action: object, texts?: object): Promise<void>;

  /** Waits until the screen stops changing, but only for a few seconds. */
  abstract settles(): Promise<void>;

  /** Saves a screenshot as that file. */
  abstract screenshot(path: string): Promise<void>;

  /** Saves a screenshot in the folder of this walk below test-results/. */
  picture = (name: string): Promise<void> =>
    this.screenshot(test.info().outputPath(`${name.replace(/\W+/g, '-')}.png`));
}
