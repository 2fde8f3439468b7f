import { setTimeout as wait } from 'node:timers/promises';
import type { Platform } from '../phone/device';
import { draw, stopDrawing } from '../phone/drawing/draw';
import type { View } from '../phone/host';
import type { Message } from '../phone/messages';
import { loadBuild, Phone, type PhoneBuild } from '../phone/phone';
import * as screen from '../phone/screen';
import { loadServices, servicesOverNetwork } from '../phone/services';
import { serveCode } from '../../tools/support/serveCode.mjs';
import { App } from './app';

const LONGEST_WAIT_MS = 15_000;
const LOOK_MS = 50;
const SAVING_MS = 200;
const STILL_MS = 300;
const RENDERING_MS = 100;
const LONGEST_MOVE_MS = 3000;

/** Log messages about a missing native method, which the app itself may have caught. */
const MISSING = /is not a function|reading 'call'|is not available on (android|ios)/;

/** The app on a simulated phone, which runs in this process: see scenes/phone. */
export class PhoneApp extends App {
  readonly phone: Phone;
  /** The steps so far, for error messages. */
  private readonly steps: string[] = [];

  constructor(private readonly build: PhoneBuild) {
    super();
    this.phone = new Phone(build, (kind, text) => {
      if (kind === 'error' || MISSING.test(text)) this.fail(text);
      else this.note(kind, text);
    });
  }

  /** Adds an error, with the steps that led to it. */
  fail(text: string): void {
    this.note('error', `${text}\n  after ${this.steps.join(' > ')}`);
  }

  /**
   * Only `sample` has an effect in the URL: a release contains none of the other apps of the
   * sample.
   */
  async open(url = '/'): Promise<void> {
    const behaviour = new URL(url, 'https://app.example').searchParams.get('sample');
    if (behaviour) this.build.services.behaveAs(behaviour);
    await this.start();
  }

  async restart(): Promise<void> {
    // The app saves its state when it goes into the background.
    this.phone.goTo('background');
    await wait(SAVING_MS);
    await this.start();
  }

  private async start(): Promise<void> {
    this.steps.push('start');
    this.phone.start();
    await this.waitFor('first screen', () => !this.phone.device.hasSplashScreen);
  }

  async close(): Promise<void> {
    this.phone.stop();
  }

  private async waitFor<Found>(what: string, look: () => Found): Promise<NonNullable<Found>> {
    for (const end = Date.now() + LONGEST_WAIT_MS; Date.now() < end;) {
      const found = look();
      if (found) return found;
      await wait(LOOK_MS);
    }

    throw new Error(
      `No ${what} after ${this.steps.join(' > ')}.\nTo be read: ${screen.readAll(screen.lookAt(this.phone))}`,
    );
  }

  /** Taps on a view as soon as it is there and can be tapped. */
  private async touch(
    name: screen.Wanted,
    find: (views: readonly View[], name: screen.Wanted) => View | undefined,
  ): Promise<void> {
    const view = await this.waitFor(String(name), () => {
      const found = find(screen.lookAt(this.phone), name);
      return found && screen.takesTouch(this.phone, found) ? found : undefined;
    });
    this.steps.push(String(name));
    this.phone.touch(view);
    await wait(LOOK_MS);
  }

  /** Whether that text or label is visible now. */
  has = (what: screen.Wanted): boolean => !!screen.find(screen.lookAt(this.phone), what);

  async sees(what: screen.Wanted): Promise<void> {
    await this.waitFor(String(what), () => this.has(what));
  }

  async misses(what: screen.Wanted): Promise<void> {
    await this.waitFor(`end of ${what}`, () => !this.has(what));
  }

  async isOn(name: screen.Wanted): Promise<void> {
    await this.waitFor(`${name} that is on`, () => {
      const box = screen.findBox(screen.lookAt(this.phone), name);
      return box && screen.isOn(box);
    });
  }

  tick = (name: screen.Wanted): Promise<void> => this.touch(name, screen.findBox);

  tap = (what: screen.Wanted): Promise<void> => this.touch(what, screen.find);
  tab = (name: screen.Wanted): Promise<void> => this.touch(name, screen.findByRole('tab'));
  press = (name: string): Promise<void> => this.touch(name, screen.findByRole('button'));

  /** The simulated picker returns a picture at once. */
  choosePicture = (button: string): Promise<void> => this.tap(button);

  async tapTwice(what: screen.Wanted): Promise<void> {
    await this.tap(what);
    const again = screen.find(screen.lookAt(this.phone), what);
    if (again && screen.takesTouch(this.phone, again)) this.phone.touch(again);
  }

  async goBack(): Promise<void> {
    this.steps.push('back');
    if (this.phone.device.platform === 'ios') this.phone.swipe(screen.lookAt(this.phone));
    else this.phone.running.emit('hardwareBackPress');
    await wait(LOOK_MS);
  }

  async write(name: screen.Wanted, text: string): Promise<void> {
    const find = () => screen.findField(screen.lookAt(this.phone), name);
    const field = await this.waitFor(`field ${name}`, find);
    this.steps.push(`${name}: ${text}`);
    this.phone.type(field, text);
    // The app has to render the text before the next step.
    await this.settles(RENDERING_MS);
  }

  async handedOver(kind: 'opened' | 'shared', what: RegExp): Promise<void> {
    const isLast = () => what.test(JSON.stringify(this.phone.device.handedOver[kind].at(-1) ?? ''));
    await this.waitFor(`${what} is ${kind}`, isLast);
  }

  async behave(...how: Parameters<App['behave']>): Promise<void> {
    this.build.services.behave(...how);
  }

  async push(kind: 'received' | 'opened', action: object, texts: object = {}): Promise<void> {
    const message = { ...texts, action: JSON.stringify(action) };
    this.steps.push(`message ${kind}`);
    if (kind === 'received') this.phone.receive(message);
    else this.phone.pressOn(message);
  }

  async settles(stillMs = STILL_MS): Promise<void> {
    const end = Date.now() + LONGEST_MOVE_MS;
    let views = this.phone.running.getViews();
    for (let since = Date.now(); Date.now() < Math.min(since + stillMs, end);) {
      await wait(LOOK_MS);
      const now = this.phone.running.getViews();
      if (now !== views) since = Date.now();
      views = now;
    }
  }

  async screenshot(path: string): Promise<void> {
    const page = await draw(this.phone);
    await page.screenshot({ path });
  }
}

type Play = (newApp: () => Promise<App>) => Promise<void>;

/** Runs all walks of a worker with that build. */
async function playWith(build: PhoneBuild, play: Play): Promise<void> {
  let app: PhoneApp | undefined;

  // An unhandled rejection is an error of the app, and must not end this process.
  process.removeAllListeners('unhandledRejection');
  process.on('unhandledRejection', (reason) => {
    app?.fail(`Not caught: ${(reason as Error | undefined)?.stack ?? String(reason)}`);
  });

  await play(async () => {
    await build.services.forgetAll();
    build.services.behave('normal');
    const { phone } = (app = new PhoneApp(build));

    // The sample's push service delivers its messages through these globals.
    Object.assign(globalThis, {
      push: ({ data }: { data: Message }) => phone.receive(data),
      pushTopics: phone.device.topics,
    });

    return app;
  });

  await stopDrawing();
}

/** Runs the walks with a release of the app. */
export const playOnPhone =
  (platform: Platform) =>
  async (folder: string, play: Play): Promise<void> =>
    playWith(await loadBuild(platform, folder, await loadServices(folder)), play);

/** Runs the walks with a development server, which serves the code and the sample services. */
export async function playInDevelopment(folder: string, play: Play): Promise<void> {
  const server = await serveCode();
  try {
    const build = await loadBuild('android', folder, servicesOverNetwork);
    await playWith({ ...build, source: `${server.url}/index.bundle` }, play);
  } finally {
    await server.close();
  }
}
