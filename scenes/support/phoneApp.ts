import { setTimeout as wait } from 'node:timers/promises';
import type { Platform } from '../phone/device';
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
const ANSWER_MS = 100;
const LONGEST_MOVE_MS = 3000;

/** What a native method that is gone leaves in the log, however gently the app bears it. */
const MISSING = /is not a function|reading 'call'|is not available on (android|ios)/;

/** The app on a phone of her own, which runs in this process: see scenes/phone. */
export class PhoneApp extends App {
  readonly phone: Phone;
  /** What she has done so far. */
  private readonly way: string[] = [];

  constructor(private readonly build: PhoneBuild) {
    super();
    this.phone = new Phone(build, (kind, text) => {
      if (kind === 'error' || MISSING.test(text)) this.fail(text);
      else this.note(kind, text);
    });
  }

  /** Takes down an error, with the way to it. */
  fail(text: string): void {
    this.note('error', `${text}\n  after ${this.way.join(' > ')}`);
  }

  /** The address can say how the services behave. Other apps than the real one are in no release. */
  async open(address = '/'): Promise<void> {
    const behaviour = new URL(address, 'https://app.example').searchParams.get('sample');
    if (behaviour) this.build.services.behaveAs(behaviour);
    await this.start();
  }

  async restart(): Promise<void> {
    // The last that an app hears is that it is left.
    this.phone.goTo('background');
    await wait(SAVING_MS);
    await this.start();
  }

  private async start(): Promise<void> {
    this.way.push('start');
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
      `No ${what} after ${this.way.join(' > ')}.\nTo be read: ${screen.readAll(screen.lookAt(this.phone))}`,
    );
  }

  /** Touches what is found as soon as it can be. */
  private async touch(
    name: screen.Wanted,
    find: (views: readonly View[], name: screen.Wanted) => View | undefined,
  ): Promise<void> {
    const view = await this.waitFor(String(name), () => {
      const found = find(screen.lookAt(this.phone), name);
      return found && screen.takesTouch(this.phone, found) ? found : undefined;
    });
    this.way.push(String(name));
    this.phone.touch(view);
    await wait(LOOK_MS);
  }

  async sees(what: screen.Wanted): Promise<void> {
    await this.waitFor(String(what), () => screen.find(screen.lookAt(this.phone), what));
  }

  async misses(what: screen.Wanted): Promise<void> {
    await this.waitFor(`end of ${what}`, () => !screen.find(screen.lookAt(this.phone), what));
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

  /** The phone has taken one and gives it to whoever asks. */
  choosePicture = (button: string): Promise<void> => this.tap(button);

  async tapTwice(what: screen.Wanted): Promise<void> {
    await this.tap(what);
    const again = screen.find(screen.lookAt(this.phone), what);
    if (again && screen.takesTouch(this.phone, again)) this.phone.touch(again);
  }

  async goBack(): Promise<void> {
    this.way.push('back');
    if (this.phone.device.platform === 'ios') this.phone.swipe(screen.lookAt(this.phone));
    else this.phone.running.emit('hardwareBackPress');
    await wait(LOOK_MS);
  }

  async write(name: screen.Wanted, text: string): Promise<void> {
    const find = () => screen.findField(screen.lookAt(this.phone), name);
    const field = await this.waitFor(`field ${name}`, find);
    this.way.push(`${name}: ${text}`);
    this.phone.type(field, text);
    // No hand is quicker than the app's answer to it.
    await this.settles(ANSWER_MS);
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
    this.way.push(`message ${kind}`);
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

  /** Nothing is drawn here. */
  async picture(): Promise<void> {}
}

type Play = (newApp: () => Promise<App>) => Promise<void>;

/** Opens the app of that build for one walk after the other. */
async function playWith(build: PhoneBuild, play: Play): Promise<void> {
  let app: PhoneApp | undefined;

  // What nobody catches is a fault of the app, and not the end of this process.
  process.removeAllListeners('unhandledRejection');
  process.on('unhandledRejection', (reason) => {
    app?.fail(`Not caught: ${(reason as Error | undefined)?.stack ?? String(reason)}`);
  });

  await play(async () => {
    await build.services.forgetAll();
    build.services.behave('normal');
    const { phone } = (app = new PhoneApp(build));

    // Where the sample's push service looks for who listens.
    Object.assign(globalThis, {
      push: ({ data }: { data: Message }) => phone.receive(data),
      pushTopics: phone.device.topics,
    });

    return app;
  });
}

/** The app as phones get it from a store. */
export const playOnPhone =
  (platform: Platform) =>
  async (folder: string, play: Play): Promise<void> =>
    playWith(loadBuild(platform, folder, await loadServices(folder)), play);

/**
 * The app as it runs on the phone of somebody who works on it: a computer serves its code, and
 * answers for the sample services.
 */
export async function playInDevelopment(folder: string, play: Play): Promise<void> {
  const computer = await serveCode();
  try {
    const build = loadBuild('android', folder, servicesOverNetwork);
    await playWith({ ...build, source: `${computer.address}/index.bundle` }, play);
  } finally {
    await computer.close();
  }
}
