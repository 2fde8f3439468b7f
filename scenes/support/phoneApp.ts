import { setTimeout as wait } from 'node:timers/promises';
import { App } from './app';
import { Phone, type PhoneBuild } from '../phone/phone';
import * as screen from '../phone/screen';
import type { View } from '../phone/host';
import type { Wanted } from '../phone/screen';

const LONGEST_WAIT_MS = 15_000;
const LOOK_MS = 20;

/** What a native method that is gone leaves in the log, however gently the app bears it. */
const MISSING = /is not a function|is not available on (android|ios)/;

/** The app on a phone that runs in this process: see scenes/phone. */
export class PhoneApp extends App {
  readonly phone: Phone;
  /** What she has done so far. */
  private readonly way: string[] = [];

  constructor(private readonly build: PhoneBuild) {
    super();
    this.phone = new Phone(build, (kind, text) => {
      const isFault = kind === 'error' || MISSING.test(text);
      if (isFault) this.note('error', `${text}\nafter ${this.way.join(' > ')}`);
      else this.note(kind, text);
    });
  }

  async open(): Promise<void> {
    this.way.push('open');
    this.phone.start();
    await this.waitFor('the first screen', () => screen.lookAt(this.phone).length > 20);
  }

  async restart(): Promise<void> {
    await this.open();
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
      `There is no ${what} after ${this.way.join(' > ')}. To be seen: ${screen.readAll(screen.lookAt(this.phone))}`,
    );
  }

  private readonly look = () => screen.lookAt(this.phone);
  private readonly reach = () => screen.reachFor(this.phone);

  async sees(what: Wanted): Promise<void> {
    await this.waitFor(String(what), () => screen.find(this.look(), what));
  }

  async tap(what: Wanted): Promise<void> {
    this.press(await this.waitFor(String(what), () => screen.find(this.reach(), what)));
    this.way.push(String(what));
    await wait(LOOK_MS);
  }

  private press(view: View): void {
    if (typeof view.handle === 'function') {
      view.handle();
      return;
    }

    const touch = {
      identifier: 0,
      target: view.tag,
      timestamp: performance.now(),
      pageX: 100,
      pageY: 100,
      locationX: 5,
      locationY: 5,
      force: 0,
    };
    const all = { changedTouches: [touch], targetTouches: [touch] };
    this.phone.running.fire(view, 'topTouchStart', { ...touch, ...all, touches: [touch] });
    this.phone.running.fire(view, 'topTouchEnd', { ...touch, ...all, touches: [] });
  }

  async tab(name: Wanted): Promise<void> {
    this.press(await this.waitFor(`tab ${name}`, () => screen.findByRole(this.reach(), 'tab', name)));
    this.way.push(String(name));
    await wait(LOOK_MS);
  }

  async back(): Promise<void> {
    this.press(await this.waitFor('way back', () => screen.findByRole(this.reach(), 'button', 'Back')));
    this.way.push('Back');
    await wait(LOOK_MS);
  }

  async write(name: Wanted, text: string): Promise<void> {
    const field = await this.waitFor(`field ${name}`, () => screen.findField(this.look(), name));
    const { running } = this.phone;
    running.fire(field, 'topFocus');
    running.fire(field, 'topChange', { text, eventCount: 1 });
    this.way.push(`${name}: ${text}`);
    await wait(LOOK_MS);
  }

  async handedOver(kind: 'opened' | 'shared', what: RegExp): Promise<void> {
    await this.waitFor(`${what} ${kind}`, () =>
      what.test(JSON.stringify(this.phone.device.handedOver[kind].at(-1) ?? '')),
    );
  }

  async behave(...how: Parameters<App['behave']>): Promise<void> {
    this.build.services.behave(...how);
  }

  async push(kind: 'received' | 'opened', action: object, texts: object = {}): Promise<void> {
    const message = { ...texts, action: JSON.stringify(action) };
    if (kind === 'received') this.phone.receive(message);
    else this.phone.pressOn(message);
  }

  async settles(): Promise<void> {
    await wait(300);
  }

  async picture(): Promise<void> {}
}
