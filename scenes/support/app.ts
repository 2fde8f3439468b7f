type Behave = NonNullable<Window['sample']>['behave'];

/**
 * The app in the hands of one person: what a walk can do in every place where it is played.
 * Everything is found as she would: by its text or its label.
 */
export abstract class App {
  /** What the app says in its console. */
  readonly log: string[] = [];
  /** The errors among it that the walk hasn't announced: they fail it. */
  readonly errors: string[] = [];
  private readonly expected: RegExp[] = [];

  /** Takes down a line of the console. */
  protected note(kind: string, text: string): void {
    this.log.push(`[${kind}] ${text}`);
    if (kind === 'error' && !this.expected.some((pattern) => pattern.test(text))) {
      this.errors.push(text);
    }
  }

  /** Errors in the console fail a walk, save those it announces. */
  expectError(pattern: RegExp): void {
    this.expected.push(pattern);
  }

  /** Starts the app. The address chooses among the samples: see sample/README.md. */
  abstract open(address?: string): Promise<void>;

  /** Ends the app and starts it again, with what it has kept. */
  abstract restart(): Promise<void>;

  /** Ends the app for good. */
  abstract close(): Promise<void>;

  /** Waits until it is there to be seen. */
  abstract sees(what: string | RegExp): Promise<void>;

  /** Waits until it is not there to be seen any more. */
  abstract misses(what: string | RegExp): Promise<void>;

  /** Presses the box, the switch or the choice of that name. */
  abstract tick(name: string | RegExp): Promise<void>;

  /** Waits until the box, the switch or the choice of that name is on. */
  abstract isOn(name: string | RegExp): Promise<void>;

  abstract tap(what: string | RegExp): Promise<void>;

  /** As who is used to a mouse, or in a hurry. */
  abstract tapTwice(what: string | RegExp): Promise<void>;

  /** Taps one after the other. */
  async go(...places: (string | RegExp)[]): Promise<void> {
    for (const place of places) await this.tap(place);
  }

  abstract tab(name: string | RegExp): Promise<void>;

  /** Presses the button with exactly that name. */
  abstract press(name: string): Promise<void>;

  /** Presses the button in the header of the screen in front. */
  back = (): Promise<void> => this.press('Back');

  /** Goes back without the app's help: with the button of the phone or the browser. */
  abstract goBack(): Promise<void>;

  /** Fills the field of that name. */
  abstract write(field: string | RegExp, text: string): Promise<void>;

  /** Presses that button, which asks for a picture, and gives it one. */
  abstract choosePicture(button: string): Promise<void>;

  async logIn(name = 'anna', password = 'sleepwell'): Promise<void> {
    await this.write('Username or Email', name);
    await this.write(/^Password$/, password);
    await this.tap('Log In');
  }

  /** Waits until the last of its kind that the app has handed to the device is this. */
  abstract handedOver(kind: 'opened' | 'shared', what: RegExp): Promise<void>;

  /** From now on that sample service behaves so, or many do: see sample/switches.ts. */
  abstract behave(...how: Parameters<Behave>): Promise<void>;

  /**
   * A push message reaches the open app, or she has pressed it (`opened`). Its action says where it
   * leads.
   */
  abstract push(kind: 'received' | 'opened', action: object, texts?: object): Promise<void>;

  /** Waits until nothing on the screen changes any more, or has changed for long. */
  abstract settles(): Promise<void>;

  /** Keeps what is to be seen now, in the folder of this walk below test-results/. */
  abstract picture(name: string): Promise<void>;
}
